#pragma once

#include "ui/screens/UIBase.h"

class EnchantMarkUI;
class EventPriceUI;
class PlayerBase;

/// Offers a lost enchant level back for diamonds. After OK it stays until its opener closes it.
class PlayerEnchantRestorePopupUI : public UIBase {
 public:
  /// `prevPlayer` is the card as it is now, `restorePlayer` the card with its level back. If the user declines,
  /// `onOpenTeamDeck` shows which badges the rosters lose with that level.
  static Ref<PlayerEnchantRestorePopupUI> Open(const PlayerBase& prevPlayer, const PlayerBase& restorePlayer,
                                               Callback<> onAction_Restore, int costOrigin, int evtRate,
                                               Callback<> onOpenTeamDeck);
  static void Close();

  void Describe(Fields& f) override;
  bool Shuts() override;

 private:
  void OnClickOk();
  void OnClickCancel();

  Ref<EnchantMarkUI> mark_Prev, mark_Restore;
  Ref<EventPriceUI> cost;
  Callback<> onAction_Restore, onOpenDeckCheckBox;
};
