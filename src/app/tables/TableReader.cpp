/*
 * Walks a text table without copying its cells. `Open` holds on to the asset, `rest_` views the
 * part of its text that is still unread, and a `Row` is filled with views of single cells. These
 * views depend on the asset, so a visitor must copy what it wants to keep. Bad cells throw, and
 * `ReadRows` turns that into a log entry and a false result.
 */
#include "app/tables/TableReader.h"

#include <charconv>

#include "app/assets/AssetLoader.h"
#include "app/tables/TableManager.h"

namespace {

/// Nearly every cell is a bare number; only the others take the lenient, slower way.
template <class Number, class Lenient>
Number ToNumber(std::string_view text, int cell, Lenient lenient) {
  Number number{};
  auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
  // The whole cell has to be used up, so "12 " or "+5" goes on to the lenient parser. So does
  // "inf", which from_chars accepts for a float.
  if (error == std::errc() && end == text.data() + text.size() && std::isfinite(number)) return number;
  try {
    return lenient(text);
  } catch (const GameError&) {
    // The parser's own error doesn't know the cell, so it is replaced by one that does.
    Row::Fail(cell, Format("'{0}' is not a number that fits here", text));
  }
}

}  // namespace

void Row::Fail(int cell, const std::string& why) { throw CellError(cell, why); }

std::string Row::Lines(int cell) const { return Replace(View(cell), "\\n", "\n"); }
int Row::Int(int cell) const { return ToNumber<int>(View(cell), cell, ParseInt); }
int64_t Row::Long(int cell) const { return ToNumber<int64_t>(View(cell), cell, ParseLong); }
float Row::Float(int cell) const { return ToNumber<float>(View(cell), cell, Parse::Float); }
double Row::Double(int cell) const { return ToNumber<double>(View(cell), cell, Parse::Double); }

uint8_t Row::Byte(int cell) const {
  // Going through int lets 256 be rejected instead of wrapping to 0.
  int number = Int(cell);
  if (number < 0 || number > 255) Fail(cell, Format("{0} is not between 0 and 255", number));
  return static_cast<uint8_t>(number);
}

bool Row::Bool(int cell) const {
  // Shorter texts can't be either word, so a plain 0 or 1 skips the lower-casing.
  if (std::string_view text = View(cell); text.size() >= 4) {
    std::string word = ToLower(TrimView(text));
    if (word == "true" || word == "false") return word == "true";
  }
  return Int(cell) != 0;
}

bool TableReader::Open(std::string_view path, std::string_view file, bool res) {
  return Open(Format("{0}/{1}", path, file), res);
}

bool TableReader::Open(std::string_view path, bool res) {
  // This also sets `line_` back to 0, so that logged line numbers start at 1 for each file.
  Close();
  name_ = path;
  asset_ = res ? Resources::Load<TextAsset>(path) : AssetLoader::LoadAsset<TextAsset>(path);
  if (!asset_) {
    TableManager::LogError("Table open falied! >> file : {0}", path);
    return false;
  }
  rest_ = asset_->text;
  // A UTF-8 byte order mark would otherwise become part of the first cell.
  if (constexpr std::string_view mark = "\xEF\xBB\xBF"; rest_.starts_with(mark)) rest_.remove_prefix(mark.size());
  return true;
}

void TableReader::Close() { *this = {}; }

bool TableReader::ReadVersion(int& version) {
  constexpr std::string_view prefix = "Ver.";
  version = 0;
  std::string_view line;
  if (!rest_.starts_with(prefix) || !ReadLine(line)) return false;
  // This runs outside the try block of `ReadRows`, so a parsing error goes to the caller.
  version = ParseInt(line.substr(prefix.size()));
  return true;
}

bool TableReader::ReadLine(std::string_view& outText) {
  auto end = std::find_if(rest_.begin(), rest_.end(), [](char c) { return c == '\n' || c == '\r'; });
  outText = {rest_.begin(), end};
  rest_.remove_prefix(outText.size());
  // "\r\n" has to go as one break. If only the "\r" were removed, the next call would see an empty
  // line and end the table there.
  if (!rest_.empty()) rest_.remove_prefix(rest_.starts_with("\r\n") ? 2 : 1);
  ++line_;
  return !outText.empty();
}

bool TableReader::ReadLine(Row& aryText) {
  aryText.cells_.clear();
  std::string_view line;
  if (!ReadLine(line)) return false;
  // An empty cell still counts: "1,,3" gives three cells, and "1," gives two.
  for (auto begin = line.begin();;) {
    auto end = std::find(begin, line.end(), ',');
    aryText.cells_.emplace_back(begin, end);
    if (end == line.end()) return true;
    begin = end + 1;
  }
}

bool TableReader::ReadRows(const RowVisitor& visit) {
  bool isWhole = true;
  try {
    for (Row row; ReadLine(row);) visit(row);
  } catch (const GameError& error) {
    auto* cellError = dynamic_cast<const CellError*>(&error);
    // Cells count from 0 but logged columns from 1. An error without a cell, such as a repeated
    // key, is shown at column 1.
    TableManager::LogError("{0}, line {1}, column {2}: {3}", name_, line_, cellError ? cellError->cell + 1 : 1,
                           error.what());
    isWhole = false;
  }
  // This has to follow the logging, because it clears the name and the line number.
  Close();
  return isWhole;
}

bool ReadTable(std::string_view path, std::string_view file, const RowVisitor& visit) {
  TableReader reader;
  return reader.Open(path, file, false) && reader.ReadRows(visit);
}
