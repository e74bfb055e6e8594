/** A row of "/common/category-campaign", whose answer is the list itself. */
export interface CategoryCampaign {
  icon?: string;
  title?: string;
  /** Plain text. */
  content?: string;
}

/** The conditions of one campaign page. */
export interface CampaignConditionsDetail {
  /** An address, or a path on the campaign pictures' host. */
  image?: string;
  cardTitle?: string;
  /** HTML, like `description`. */
  sortDesc?: string;
  description?: string;
  buttonText?: string;
  buttonUrl?: string;
}

/** Answer of "/common/new-campaign-detail"; the first entry counts. */
export interface CampaignConditionsAnswer {
  campaignDetail?: CampaignConditionsDetail[];
}

/** "card" for offers of banks and their cards, "accordion" for holidays. */
export type CampaignShowType = 'card' | 'accordion';

export interface CampaignCard {
  categoryId?: number | string;
  showType?: CampaignShowType;
  /** Page with the conditions. */
  webLink?: string;
  cardTitle?: string;
  cardImage?: string;
  image?: string;
  /** Colours of a gradient. */
  cardBg?: string[];
  titleColor?: string;
  /** HTML, like `content`. */
  description?: string;
  content?: string;
  startDate?: string;
  endDate?: string;
  buttonUrl?: string;
  order?: number;
}

/** Only a "RichText" is shown. */
export interface RichTextComponent {
  component?: string;
  detail?: {
    name?: string;
    /** HTML */
    content?: string;
  };
}

/** Answer of "/common/new-campaign". */
export interface CampaignsData {
  campaignsData?: CampaignCard[];
  componentData?: { richText?: RichTextComponent[] };
}
