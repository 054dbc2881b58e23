#pragma once

#include "net/PacketRead.h"

namespace Net {

/// `N` numbers that travel without a count.
template <class T, size_t N>
std::array<T, N> ReadArray(PacketRead& in) {
  std::array<T, N> values;
  for (T& value : values) value = in.Read<T>();
  return values;
}

}  // namespace Net
