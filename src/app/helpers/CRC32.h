#pragma once

/// The checksum of zlib and PNG, with which downloaded bundles are verified.
namespace CRC32 {

uint32_t GetCRC(std::string_view buffer);
/// The checksum of the first `bufsize` bytes.
uint32_t GetCRC(std::string_view buffer, int64_t bufsize);

}  // namespace CRC32
