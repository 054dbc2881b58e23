#pragma once

#include "net/WireGuid.h"

/// Reads the fields of one received body; reading past its end throws.
class PacketRead {
 public:
  explicit PacketRead(std::vector<uint8_t> body = {}) : body_(std::move(body)) {}

  bool ReadBoolean() { return ReadByte() != 0; }
  uint8_t ReadByte() { return Read<uint8_t>(); }
  int16_t ReadInt16() { return Read<int16_t>(); }
  uint16_t ReadUInt16() { return Read<uint16_t>(); }
  int ReadInt32() { return Read<int32_t>(); }
  uint32_t ReadUInt32() { return Read<uint32_t>(); }
  int64_t ReadInt64() { return Read<int64_t>(); }
  float ReadFloat() { return Read<float>(); }
  double ReadDouble() { return Read<double>(); }
  WireGuid ReadGuid();
  std::string ReadString();
  std::string ReadStringA();
  /// `size` bytes of UTF-16, cut before the first NUL and trimmed.
  std::string ReadFixedString(int size);
  std::vector<uint8_t> ReadBytes(int size);

  /// A number, a bool or a text.
  template <class T>
  T Read() {
    if constexpr (std::is_same_v<T, std::string>) {
      return ReadString();
    } else if constexpr (std::is_same_v<T, bool>) {
      return ReadBoolean();
    } else {
      static_assert(std::is_arithmetic_v<T>, "use ReadEnum for an enumeration");
      T value;
      std::memcpy(&value, Take(sizeof value).data(), sizeof value);
      return value;
    }
  }
  /// Fills the variables in order; their types must be those of the wire.
  template <class... T>
  void Into(T&... values) {
    ((values = Read<T>()), ...);
  }

  /// A number that must lie in `lowest`..`highest`, such as an index.
  template <std::integral Wire = uint8_t>
  int ReadInRange(int lowest, int highest) {
    return Checked(Read<Wire>(), lowest, highest);
  }
  /// The length of a list: not negative, at most `most`, and no more than the bytes that are left.
  template <std::integral Wire = uint8_t>
  int ReadCount(int most = std::numeric_limits<int>::max()) {
    Wire count = Read<Wire>();
    return Checked(count, 0, std::min(most, remaining()));
  }
  /// A value that must be a member of `E`.
  template <NamedEnum E, std::integral Wire = uint8_t>
  E ReadEnum() {
    Wire value = Read<Wire>();
    if (!EnumNames::Of<E>().Find(static_cast<long long>(value))) ThrowImpossible(value);
    return static_cast<E>(value);
  }
  /// A count as `Wire`, then the result of `readOne()` for each element.
  template <std::integral Wire = uint8_t, class ReadOne>
  auto ReadList(ReadOne readOne) {
    std::vector<decltype(readOne())> list;
    for (int left = ReadCount<Wire>(); left > 0; --left) list.push_back(readOne());
    return list;
  }
  /// A list of ids or other plain numbers.
  std::vector<int> ReadIDs() {
    return ReadList([this] { return ReadInt32(); });
  }

  int remaining() const { return static_cast<int>(body_.size() - position_); }

 private:
  std::span<const uint8_t> Take(size_t size);
  int Checked(int64_t value, int lowest, int highest) const;
  [[noreturn]] void ThrowImpossible(int64_t value) const;

  std::vector<uint8_t> body_;
  size_t position_ = 0;
};
