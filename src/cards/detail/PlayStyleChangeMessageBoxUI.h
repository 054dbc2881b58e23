#pragma once

#include "app/text/TextUtility.h"
#include "cards/PlayerEnums.h"
#include "ui/boxes/MessageUI.h"

/// Shows for a moment which play style a card has drawn in place of its old one.
class PlayStyleChangeMessageBoxUI {
 public:
  static void Open(PlayStyle newStyle, PlayStyle prevStyle) {
    MessageUI::Active(Manage::Utility::GetStringFormat(812003, StyleName(prevStyle), StyleName(newStyle)));
  }

 private:
  static std::string StyleName(PlayStyle style) {
    return style == PlayStyle::None ? "-" : Manage::Utility::GetString(941013 + ToInt(style));
  }
};
