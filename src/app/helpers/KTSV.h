#pragma once

#include "app/helpers/Debug.h"

namespace KTSV {

namespace KtSvSet {
inline bool LogBreak(std::string_view log) {
  Debug::LogError(log);
  return false;
}
}  // namespace KtSvSet

/// Holds one number. If `isSp` is true, the number can only be set: `add` and `sub` change nothing, log an error and
/// return false.
template <class T>
class KtSv {
 public:
  KtSv() = default;
  explicit KtSv(bool bIsSp) : isSp(bIsSp) {}

  T get() const { return oVar; }
  bool set(T value) {
    oVar = value;
    return true;
  }
  bool add(T value) {
    return isSp ? KtSvSet::LogBreak("KtSv : add isn't possible") : set(static_cast<T>(oVar + value));
  }
  bool sub(T value) {
    return isSp ? KtSvSet::LogBreak("KtSv : sub isn't possible") : set(static_cast<T>(oVar - value));
  }

 private:
  T oVar = 0;
  bool isSp = false;
};

using KtSvByte = KtSv<uint8_t>;
using KtSvShort = KtSv<int16_t>;
using KtSvInt = KtSv<int32_t>;
using KtSvLong = KtSv<int64_t>;
using KtSvFloat = KtSv<float>;
using KtSvDouble = KtSv<double>;

}  // namespace KTSV
