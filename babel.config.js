// Metro switches the React Compiler on by itself, jest does not.
const compiler = ['babel-plugin-react-compiler', { sources: (file) => !file.includes('node_modules') }];

// Node can't import() into jest's own world of modules.
const lateRequire = ({ template }) => ({
  visitor: {
    Import: ({ parentPath }) =>
      parentPath.replaceWith(
        template.expression.ast`Promise.resolve().then(() => require(${parentPath.node.arguments[0]}))`,
      ),
  },
});

module.exports = (api) => ({ presets: ['babel-preset-expo'], plugins: api.env('test') ? [compiler, lateRequire] : [] });
