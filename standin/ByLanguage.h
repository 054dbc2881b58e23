#pragma once

#include "app/frame/GameSetting.h"

namespace StandIn {

/// A short text in each language.
struct ByLanguage {
  /// The same for everybody, such as a number.
  constexpr ByLanguage(const char* all) : texts{all, all, all, all, all} {}
  constexpr ByLanguage(const char* korean, const char* english, const char* japanese, const char* chinese,
                       const char* spanish)
      : texts{korean, english, japanese, chinese, spanish} {}

  const char* In(int language) const { return At(texts, language); }

  /// By `GameSetting::LANGUAGE`.
  std::array<const char*, ToInt(GameSetting::LANGUAGE::MAX)> texts;
};

}  // namespace StandIn
