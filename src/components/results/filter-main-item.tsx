/*
 * Draws one collapsible group of filter options, with a search field and a link that shows more or
 * fewer rows. Whether it is open, the typed text and the row count are its own state; which
 * options are checked belongs to the caller, so a press only hands the node up. Typed text picks
 * the rows through `findOptions`; otherwise the first `count` options show. `Branch` draws each
 * row and calls itself for the options below it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { catchSecondTap } from '@/components/dialogs/second-tap';
import { Text } from '@/components/text';
import { TextField, TextFieldBox } from '@/components/text-field';
import { Touchable } from '@/components/touchable';
import { Drawing } from '@/icons/drawing';

import { FilterOption } from './filter-option';
import { findOptions, nextCount, pageSizeOf, type FilterNode } from './filter-options';
import { filterStyles } from './filter-styles';

interface FilterMainItemProps<Node> {
  filter: FilterNode<Node>;
  /** Checked options, by their ids. */
  selectedFilters: Readonly<Record<string, boolean>>;
  /**
   * Gets the pressed node itself, not its id. The check mark changes only when a changed
   * `selectedFilters` comes back.
   */
  toggleSelectedFilters: (node: Node) => void;
  /**
   * Number of options with which the group opens; a press then shows all others at once. Only a longer group can be
   * searched.
   */
  opensWith?: number;
  testID: string;
}

/** Group of filter options. It opens with its first ones. */
export function FilterMainItem<Node extends FilterNode<Node>>({
  filter,
  selectedFilters,
  toggleSelectedFilters,
  opensWith,
  testID,
}: FilterMainItemProps<Node>) {
  const options = filter.children ?? [];
  const opensItself = opensWith !== undefined;
  // Without `opensWith`, this is 3 if an option has others below it, else 15.
  const pageSize = opensWith ?? pageSizeOf(options);
  const [isOpen, setIsOpen] = useState(opensItself);
  const [text, setText] = useState('');
  const [count, setCount] = useState(pageSize);
  const isLong = options.length > pageSize;
  // Spaces alone don't count as a search, or the empty text would match every option.
  const isSearching = text.trim() !== '';
  const [more, less] = opensItself ? ['Daha Fazla Göster', 'Daha Az Göster'] : ['Daha Fazla', 'Daha Az'];
  // A search shows all its matches at once, whatever `count` is.
  const shown = isSearching ? findOptions(options, text) : options.slice(0, count);

  function search(typed: string) {
    setText(typed);
    // A paged group returns to its first page, so emptying the field doesn't bring back a long
    // list. A group with `opensWith` keeps the count it had.
    if (!opensItself) setCount(pageSize);
  }

  function showMore() {
    catchSecondTap();
    // The whole group shows again, so the field is emptied.
    setText('');
    // `shown` still holds the rows from before the field was emptied. With 2 matches among 50
    // options and a page of 15, the next count is therefore 2 + 15 = 17.
    const isWhole = shown.length === options.length;
    if (opensItself) setCount(isWhole ? pageSize : options.length);
    else setCount(nextCount(shown.length, options.length, pageSize));
  }

  return (
    <View testID={testID} style={filterStyles.block}>
      <Touchable
        testID={`${testID}-header`}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.header}
      >
        <Text look="heading" style={styles.name}>
          {filter.name}
        </Text>
        <Drawing name={isOpen ? 'chevron-up' : 'chevron-down'} width={20} color={colors.accent} />
      </Touchable>
      {isOpen && (
        <>
          {isLong || !opensItself ? (
            <TextFieldBox style={styles.search}>
              <Drawing name="MapIcon" width={18} color={colors.hint} />
              <TextField
                testID={`${testID}-search-input`}
                accessibilityLabel={`${testID}-search-input`}
                accessibilityHint={`${filter.name}: ara`}
                placeholder="Ara"
                value={text}
                onChangeText={search}
                style={styles.field}
              />
            </TextFieldBox>
          ) : (
            <View style={styles.gap} />
          )}
          {shown.map((option, index) => (
            <Branch
              key={option.id}
              node={option}
              level={0}
              marks={selectedFilters}
              onPress={toggleSelectedFilters}
              testID={`${testID}-option-${index}`}
            />
          ))}
          {isLong && !(opensItself && isSearching) && (
            <Touchable testID={`${testID}-more-button`} hitSlop={8} onPress={showMore} style={styles.more}>
              <Text look="strong" color={colors.accent}>
                {shown.length < options.length ? more : less}
              </Text>
            </Touchable>
          )}
        </>
      )}
    </View>
  );
}

interface BranchProps<Node> {
  node: Node;
  level: number;
  marks: FilterMainItemProps<Node>['selectedFilters'];
  onPress: (node: Node) => void;
  testID: string;
}

/**
 * Deepest level drawn: children of a node at level 2 are left out, which also bounds the
 * recursion.
 */
const DEEPEST = 2;

/**
 * Draws a node's row, then its children's rows one level further in. An id missing from `marks`
 * counts as unchecked. Test identifiers grow with the path: the second child of the first option
 * ends in `-option-0-1`.
 */
function Branch<Node extends FilterNode<Node>>({ node, level, marks, onPress, testID }: BranchProps<Node>) {
  const children = level < DEEPEST ? (node.children ?? []) : [];
  return (
    <>
      <FilterOption
        label={node.name}
        level={level}
        isChecked={marks[node.id] ?? false}
        onPress={() => onPress(node)}
        testID={testID}
      />
      {children.map((child, index) => (
        <Branch
          key={child.id}
          node={child}
          level={level + 1}
          marks={marks}
          onPress={onPress}
          testID={`${testID}-${index}`}
        />
      ))}
    </>
  );
}

/**
 * Read from the block so that the header's negative margin cancels exactly the block's padding.
 * With 16, the header is at least 32 + 2 * 16 = 64 high.
 */
const { paddingVertical } = filterStyles.block;

const styles = StyleSheet.create({
  // Reaches from line to line, so that a press anywhere between them counts.
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 32 + 2 * paddingVertical,
    marginVertical: -paddingVertical,
    paddingVertical,
  },
  name: { flex: 1 },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: 44,
    marginTop: 12,
    marginBottom: 8,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: 8,
  },
  field: { flex: 1, height: '100%' },
  gap: { height: 8 },
  more: { alignSelf: 'flex-start', paddingVertical: 10 },
});
