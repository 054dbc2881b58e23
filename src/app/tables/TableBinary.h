#pragma once

#include <bit>
#include <fstream>

static_assert(std::endian::native == std::endian::little, "binary tables hold numbers as they lie in memory");

/// A table that can also save itself in the binary form.
class ITableBinary {
 public:
  virtual ~ITableBinary() = default;
  virtual bool SaveBinary(const std::filesystem::path& dir, bool isReload) = 0;
};

/// Reads a binary table of the built-in resources. Reading past the end throws, and a closed reader gives empty values.
class TableBinReader {
 public:
  bool Open(std::string_view path, std::string_view file);
  void Close() { *this = {}; }

  uint8_t ReadByte() { return Read<uint8_t>(); }
  int8_t ReadSByte() { return Read<int8_t>(); }
  int16_t ReadInt16() { return Read<int16_t>(); }
  uint16_t ReadUInt16() { return Read<uint16_t>(); }
  int32_t ReadInt32() { return Read<int32_t>(); }
  uint32_t ReadUInt32() { return Read<uint32_t>(); }
  int64_t ReadInt64() { return Read<int64_t>(); }
  uint64_t ReadUInt64() { return Read<uint64_t>(); }
  float ReadSingle() { return Read<float>(); }
  double ReadDouble() { return Read<double>(); }
  bool ReadBoolean() { return ReadByte() != 0; }
  std::string ReadString();

 private:
  template <class Number>
  Number Read() {
    Number number{};
    if (bytes_) std::memcpy(&number, Take(sizeof number).data(), sizeof number);
    return number;
  }
  std::string_view Take(size_t count);

  std::optional<std::string> bytes_;
  size_t position_ = 0;
};

/// Writes a binary table; while closed it does nothing.
class TableBinWriter {
 public:
  /// Throws when the file cannot be created.
  bool Open(const std::filesystem::path& path);
  bool Open(const std::filesystem::path& path, const std::string& file) { return Open(path / (file + ".bytes")); }
  void Close() { file_ = {}; }

  template <class Number>
    requires std::is_arithmetic_v<Number>
  void Write(Number value) {
    file_.write(reinterpret_cast<const char*>(&value), sizeof value);
  }
  void Write(std::string_view value);

 private:
  std::ofstream file_;
};

/// Writes and reads the texts of binary tables, with a marker in place of an empty text.
namespace TableExtension {

constexpr std::string_view emptyChunk = "@";

void WriteEx(TableBinWriter& bw, std::string_view value);
std::string ReadStringEx(TableBinReader& br);

}  // namespace TableExtension
