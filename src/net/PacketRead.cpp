#include "net/PacketRead.h"

namespace {

std::u16string CodeUnits(std::span<const uint8_t> bytes) {
  std::u16string units;
  for (size_t i = 0; i < bytes.size(); i += 2) units += i + 1 < bytes.size() ? bytes[i] | bytes[i + 1] << 8 : u'\uFFFD';
  return units;
}

}  // namespace

WireGuid PacketRead::ReadGuid() {
  WireGuid guid;
  std::ranges::copy(Take(guid.bytes.size()), guid.bytes.begin());
  return guid;
}

std::string PacketRead::ReadString() { return ToUtf8(CodeUnits(Take(ReadUInt16()))); }

std::string PacketRead::ReadStringA() {
  std::string text;
  for (uint8_t byte : Take(ReadUInt16())) text += byte < 0x80 ? byte : '?';
  return text;
}

std::string PacketRead::ReadFixedString(int size) {
  std::u16string units = CodeUnits(Take(size));
  return Trim(ToUtf8(units.substr(0, units.find(u'\0'))));
}

std::vector<uint8_t> PacketRead::ReadBytes(int size) {
  auto bytes = Take(size);
  return {bytes.begin(), bytes.end()};
}

std::span<const uint8_t> PacketRead::Take(size_t size) {
  if (size > body_.size() - position_) {
    throw GameError(Format("end of data: {0} bytes wanted at {1} of {2}", size, position_, body_.size()));
  }
  position_ += size;
  return std::span(body_).subspan(position_ - size, size);
}

int PacketRead::Checked(int64_t value, int lowest, int highest) const {
  if (value < lowest || value > highest) ThrowImpossible(value);
  return static_cast<int>(value);
}

void PacketRead::ThrowImpossible(int64_t value) const {
  throw GameError(Format("impossible value {0} before byte {1} of {2}", value, position_, body_.size()));
}
