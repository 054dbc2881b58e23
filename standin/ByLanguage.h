#pragma once

#include "app/frame/GameSetting.h"

namespace StandIn {

/// A short text in each language.
struct ByLanguage {
  /// The same text in every language, such as a number.
  constexpr ByLanguage(const char* all) { texts.fill(all); }
  constexpr ByLanguage(const char* korean, const char* english, const char* japanese, const char* chinese,
                       const char* spanish)
      : texts{korean, english, japanese, chinese, spanish} {}

  /// The text in that language, or in English if it has none.
  const char* In(int language) const {
    const char* text = HasIndex(texts, language) ? texts[language] : nullptr;
    return text ? text : texts[ToInt(GameSetting::LANGUAGE::ENG)];
  }

  /// Indexed by `GameSetting::LANGUAGE`.
  std::array<const char*, ToInt(GameSetting::LANGUAGE::MAX)> texts{};
};

}  // namespace StandIn
