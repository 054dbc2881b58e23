/*
 * Reads and writes binary tables in which each text follows its length, stored in groups of 7 bits
 * with the lowest first. The reader holds a whole file in memory and moves a position through it,
 * while the writer streams to disk.
 */
#include "app/tables/TableBinary.h"

#include "app/tables/TableManager.h"
#include "engine/services/Resources.h"

bool TableBinReader::Open(std::string_view path, std::string_view file) {
  position_ = 0;
  bytes_ = Resources::BuiltIn().Read(Format("{0}/{1}.bytes", path, file));
  if (!bytes_) TableManager::LogError("Table open falied! >> file : {0}/{1}", path, file);
  return bytes_.has_value();
}

std::string TableBinReader::ReadString() {
  if (!bytes_) return {};
  size_t length = 0;
  // A set top bit announces another group: 0xAC, 0x02 gives 44 + (2 << 7) = 300. A fifth group
  // that still has it set ends in the throw.
  for (int shift = 0; shift < 32; shift += 7) {
    uint8_t group = ReadByte();
    length |= static_cast<size_t>(group & 0x7F) << shift;
    if (group < 0x80) return std::string(Take(length));
  }
  throw GameError("bad text length in a binary table");
}

std::string_view TableBinReader::Take(size_t count) {
  // `position_` never passes the size, so this subtraction can't wrap, whereas adding a huge
  // `count` to the position could.
  if (count > bytes_->size() - position_) throw GameError("end of a binary table's data");
  return std::string_view(*bytes_).substr(std::exchange(position_, position_ + count), count);
}

bool TableBinWriter::Open(const std::filesystem::path& path) {
  file_ = std::ofstream(path, std::ios::binary);
  if (!file_) throw GameError("cannot create " + path.string());
  return true;
}

void TableBinWriter::Write(std::string_view value) {
  size_t length = value.size();
  // The cast keeps the low eight bits, so 300 goes out as 0xAC and then 0x02.
  for (; length >= 0x80; length >>= 7) Write(static_cast<uint8_t>(length | 0x80));
  Write(static_cast<uint8_t>(length));
  file_ << value;
}

void TableExtension::WriteEx(TableBinWriter& bw, std::string_view value) {
  bw.Write(value.empty() ? emptyChunk : value);
}

std::string TableExtension::ReadStringEx(TableBinReader& br) {
  std::string value = br.ReadString();
  return value == emptyChunk ? "" : value;
}
