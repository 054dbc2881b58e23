/*
 * Runs zlib's checksum over a view of bytes, with 0 as the starting value.
 */
#include "app/helpers/CRC32.h"

#include <zlib.h>

uint32_t CRC32::GetCRC(std::string_view buffer) {
  return static_cast<uint32_t>(crc32_z(0, reinterpret_cast<const Bytef*>(buffer.data()), buffer.size()));
}

uint32_t CRC32::GetCRC(std::string_view buffer, int64_t bufsize) {
  // A negative size counts as 0, and a size past the end takes the whole buffer.
  return GetCRC(buffer.substr(0, std::max<int64_t>(bufsize, 0)));
}
