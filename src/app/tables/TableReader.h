#pragma once

struct TextAsset;

/// Reads numbers the same way in every locale.
namespace Parse {
inline float Float(std::string_view text) { return ParseFloat(text); }
inline double Double(std::string_view text) { return ParseDouble(text); }
}  // namespace Parse

/// A cell that is missing or does not hold what its table needs.
struct CellError : GameError {
  CellError(int cell, const std::string& what) : GameError(what), cell(cell) {}
  int cell;
};

/// The cells of one line, by position. They are only valid until the next line is read.
class Row {
 public:
  int size() const { return Count(cells_); }

  std::string_view View(int cell) const {
    if (!HasIndex(cells_, cell)) Fail(cell, "the row is too short");
    return cells_[cell];
  }
  std::string Text(int cell) const { return std::string(View(cell)); }
  /// The text with a line break for every written "\n".
  std::string Lines(int cell) const;
  int Int(int cell) const;
  int64_t Long(int cell) const;
  uint8_t Byte(int cell) const;
  float Float(int cell) const;
  double Double(int cell) const;
  /// Any number but 0, or the word "true".
  bool Bool(int cell) const;
  ::StringId StringId(int cell) const { return {Int(cell)}; }

  /// Any number, or the name of a member.
  template <class E>
  E Enum(int cell) const {
    if constexpr (NamedEnum<E>) {
      std::string_view text = View(cell);
      if (!text.empty() && text[0] >= 'A') {
        if (auto member = ParseEnum<E>(TrimView(text))) return *member;
      }
    }
    return static_cast<E>(Int(cell));
  }

  /// `N` cells, every `step`th from `first` on.
  template <size_t N>
  std::array<int, N> Ints(int first, int step = 1) const {
    return Several<N>(&Row::Int, first, step);
  }
  template <size_t N>
  std::array<float, N> Floats(int first, int step = 1) const {
    return Several<N>(&Row::Float, first, step);
  }

  /// Throws a `CellError`, which ends the reading of the file.
  [[noreturn]] static void Fail(int cell, const std::string& why);

 private:
  friend class TableReader;

  template <size_t N, class Value>
  std::array<Value, N> Several(Value (Row::*read)(int) const, int cell, int step) const {
    std::array<Value, N> values;
    for (Value& value : values) value = (this->*read)(std::exchange(cell, cell + step));
    return values;
  }

  std::vector<std::string_view> cells_;
};

using RowVisitor = std::function<void(const Row&)>;

/// Walks one table file: lines of comma-separated cells, without header or quoting, up to the first empty line.
class TableReader {
 public:
  /// With `res` the file comes from the built-in resources, else from wherever the asset loader finds it.
  bool Open(std::string_view path, std::string_view file, bool res);
  bool Open(std::string_view path, bool res);
  void Close();

  /// Reads a first line such as "Ver.3". If the file has none, the version is 0, and the next line is still unread.
  bool ReadVersion(int& version);
  /// An estimate, for making room.
  size_t linesLeft() const { return std::ranges::count(rest_, '\n') + 1; }
  bool ReadLine(std::string_view& outText);
  bool ReadLine(Row& aryText);
  /// Visits the remaining rows and closes. An error ends the walk, is logged with its place, and gives false.
  bool ReadRows(const RowVisitor& visit);

 private:
  Ptr<TextAsset> asset_;
  std::string name_;
  std::string_view rest_;
  int line_ = 0;
};

/// Opens a downloadable table and visits its rows; false when it is missing or damaged.
bool ReadTable(std::string_view path, std::string_view file, const RowVisitor& visit);
