#pragma once

struct evp_cipher_ctx_st;

/// The cipher of one connection: AES-128 in ECB mode with PKCS#7 padding, as the servers speak it.
class AESCipher {
 public:
  using Key = std::array<uint8_t, 16>;

  /// Makes a fresh random key.
  AESCipher();
  explicit AESCipher(const Key& key);

  const Key& GetKey() const { return key_; }
  static constexpr size_t EncryptedSize(size_t size) { return (size / 16 + 1) * 16; }

  std::vector<uint8_t> Encrypt(std::span<const uint8_t> bytes);
  /// Throws on a wrong length or padding.
  std::vector<uint8_t> Decrypt(std::span<const uint8_t> bytes);
  static std::vector<uint8_t> EncryptXOR(std::span<const uint8_t> bytes, uint8_t key);
  static std::vector<uint8_t> DecryptXOR(std::span<const uint8_t> bytes, uint8_t key) { return EncryptXOR(bytes, key); }

 private:
  using Context = std::unique_ptr<evp_cipher_ctx_st, void (*)(evp_cipher_ctx_st*)>;

  Key key_;
  Context encryptor_, decryptor_;
};
