#pragma once

#include "app/text/TextUtility.h"
#include "team/ability/TeamAbilityTBL.h"
#include "ui/boxes/MessageBoxUI.h"

/// Asks whether to give up the deck badges that a change of the lineup would break.
// Partial: only the roster editor's question, in the plain message box.
class TeamAbilityDeckCheckBoxUI {
 public:
  /// Tells which badges each roster has lost.
  static void Open(const std::vector<const TeamAbilityData*>& lostByA,
                   const std::vector<const TeamAbilityData*>& lostByB) {
    std::string text = Manage::Utility::GetString(821004);
    for (const auto& lost : {lostByA, lostByB}) {
      for (const TeamAbilityData* badge : lost) text += "\n" + Manage::Utility::GetString(badge->name);
    }
    MessageBoxUI::Open({.notiType = NotiType::Alert, .msg = text});
  }
  static void Open(const std::vector<const TeamAbilityData*>& lstAbilityData, dgMsgInvoke onMsg) {
    std::string text = Manage::Utility::GetString(940263);
    for (const TeamAbilityData* badge : lstAbilityData) text += "\n" + Manage::Utility::GetString(badge->name);
    MessageBoxUI::Open({.msgType = MsgType::OkCancel, .notiType = NotiType::Alert, .msg = text, .onMsg = onMsg});
  }
};
