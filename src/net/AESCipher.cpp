/*
 * Encrypts and decrypts bytes with AES-128 in ECB mode through OpenSSL, and has a separate XOR
 * with a single byte. An object keeps one context per direction, keyed once in the constructor and
 * reset by `Transform` before each message. As calls change these contexts, threads must not share
 * an object without a lock.
 */
#include "net/AESCipher.h"

#include <openssl/err.h>
#include <openssl/evp.h>
#include <openssl/rand.h>

namespace {

AESCipher::Key RandomKey() {
  AESCipher::Key key;
  if (RAND_bytes(key.data(), Count(key)) != 1) throw GameError("no random bytes for a cipher key");
  return key;
}

std::vector<uint8_t> Transform(EVP_CIPHER_CTX* context, std::span<const uint8_t> bytes, std::string_view operation) {
  constexpr int kSameDirection = -1;
  // Padding can add up to one block: 16 bytes become 32 when encrypted, 15 become 16.
  std::vector<uint8_t> result(bytes.size() + 16);
  int whole = 0, last = 0;
  // The nulls keep the cipher and the key, and -1 the direction, so this only drops what an
  // earlier, perhaps failed, message left behind.
  if (!EVP_CipherInit_ex(context, nullptr, nullptr, nullptr, nullptr, kSameDirection) ||
      !EVP_CipherUpdate(context, result.data(), &whole, bytes.data(), Count(bytes)) ||
      !EVP_CipherFinal_ex(context, result.data() + whole, &last)) {
    // Empties OpenSSL's error queue, so that a later call on this thread does not report this
    // failure.
    ERR_clear_error();
    throw GameError(Format("text is not a valid string!({0})", operation));
  }
  result.resize(whole + last);
  return result;
}

}  // namespace

AESCipher::AESCipher() : AESCipher(RandomKey()) {}

AESCipher::AESCipher(const Key& key)
    : key_(key),
      encryptor_(EVP_CIPHER_CTX_new(), EVP_CIPHER_CTX_free),
      decryptor_(EVP_CIPHER_CTX_new(), EVP_CIPHER_CTX_free) {
  if (!encryptor_ || !decryptor_ ||
      !EVP_EncryptInit_ex(encryptor_.get(), EVP_aes_128_ecb(), nullptr, key.data(), nullptr) ||
      !EVP_DecryptInit_ex(decryptor_.get(), EVP_aes_128_ecb(), nullptr, key.data(), nullptr)) {
    throw GameError("AES is not available");
  }
}

std::vector<uint8_t> AESCipher::Encrypt(std::span<const uint8_t> bytes) {
  return Transform(encryptor_.get(), bytes, "Encrypt");
}

std::vector<uint8_t> AESCipher::Decrypt(std::span<const uint8_t> bytes) {
  return Transform(decryptor_.get(), bytes, "Decrypt");
}

// A second call with the same key restores the bytes.
std::vector<uint8_t> AESCipher::EncryptXOR(std::span<const uint8_t> bytes, uint8_t key) {
  std::vector<uint8_t> result(bytes.begin(), bytes.end());
  for (uint8_t& byte : result) byte ^= key;
  return result;
}
