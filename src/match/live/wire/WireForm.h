#pragma once

#include "net/PacketRead.h"
#include "net/PacketWriter.h"

// The body of a message names its fields once, for reading and for writing:
//
//   struct Bunt {
//     void Fields(auto& io) { io(isBuntReady, buntType); }
//     ...
//   };
//
// An `int` takes four bytes, an enumeration one.
namespace Match::Msg {

/// Reads the fields of a message. Throws if a number is not finite, a place is outside the park, a value is not in its
/// enumeration, or a `Check` fails.
struct FormReader {
  void operator()(auto&... fields) { (Field(fields), ...); }
  void Bytes(auto&... fields) { ((fields = in.ReadByte()), ...); }
  void Words(auto&... fields) { ((fields = in.ReadUInt16()), ...); }
  void Section(auto& value, auto read, auto /*write*/) { value = read(in); }
  void Check(bool holds, const char* fault) {
    if (!holds) throw GameError(fault);
  }

  template <class T>
  void Field(T& value) {
    constexpr float kBeyondThePark = 1000;
    if constexpr (std::is_enum_v<T>) {
      value = in.ReadEnum<T>();
    } else if constexpr (std::is_same_v<T, Vec2> || std::is_same_v<T, Vec3>) {
      for (int axis = 0; axis < T::length(); ++axis) {
        Check(std::abs(value[axis] = in.ReadFloat()) < kBeyondThePark, "no such place");
      }
    } else if constexpr (std::ranges::range<T>) {
      for (auto& element : value) Field(element);
    } else {
      value = in.Read<T>();
      Check(std::isfinite(static_cast<float>(value)), "not a number");
    }
  }

  PacketRead& in;
};

struct FormWriter {
  void operator()(const auto&... fields) { (Field(fields), ...); }
  void Bytes(auto... fields) { out.Write(static_cast<uint8_t>(fields)...); }
  void Words(auto... fields) { out.Write(static_cast<uint16_t>(fields)...); }
  void Section(const auto& value, auto /*read*/, auto write) { write(out, value); }
  void Check(bool, const char*) {}

  template <class T>
  void Field(const T& value) {
    if constexpr (std::is_enum_v<T>) {
      Bytes(value);
    } else if constexpr (std::is_same_v<T, Vec2> || std::is_same_v<T, Vec3>) {
      for (int axis = 0; axis < T::length(); ++axis) out.Write(value[axis]);
    } else if constexpr (std::ranges::range<T>) {
      for (const auto& element : value) Field(element);
    } else {
      out.Write(value);
    }
  }

  PacketWriter& out;
};

template <class Body>
Body Read(PacketRead& in) {
  Body body{};
  FormReader reader{in};
  body.Fields(reader);
  return body;
}

/// Wraps a message's body, so that `PacketWriter::Write` can write it like a single field.
template <class Body>
auto Written(Body body) {
  return [body](PacketWriter& out) {
    FormWriter writer{out};
    Body(body).Fields(writer);
  };
}

}  // namespace Match::Msg
