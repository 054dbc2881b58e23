#pragma once

#include "cards/links/TeamManageSubSceneType.h"
#include "team/growth/GrowthTab.h"

class PlayerAwakeningUI;
class PlayerEnchantUI;
class PlayerPotentialUI;
class PlayerRankUpUI;
class PlayerStatsTransferUI;
class PlayerTrainingPassDownUI;
class PlayerTrainingUI;
class Toggle;

/// The growth hub: seven screens behind one tab bar, each of which makes a card stronger in another way. It also
/// carries out what the user chooses after an enchant, which is an attempt to raise a card's level.
class PlayerUpgradeSceneUI : public UIBase {
 public:
  using Type = TeamManageSubSceneType;

  static void OnClickPlayerDetail(int uID);

  void Describe(Fields& f) override;
  void Clear() override;
  bool Shuts() override;

  /// Closes the open screen and opens the one of that type.
  void OnSetSubUI(Type type);
  Ref<GrowthTab> currentTab() const { return current_; }
  /// Opens the pass-down panel, which moves a trained phase from one card to another. The training screen remembers the
  /// chosen card and phase.
  void OnOpenPassDown();
  void OnReturnTraining();

  // These work on the card of the last enchant result.
  void OnEnchantAction_MoveTraining();
  void OnEnchantAction_Restore();
  void OnClickAD_Restore();

  Ref<PlayerEnchantUI> uiPlayerEnchant;
  Ref<PlayerTrainingUI> uiPlayerTraining;
  Ref<PlayerRankUpUI> uiPlayerRankUp;
  Ref<PlayerAwakeningUI> uiPlayerAwakening;
  Ref<PlayerPotentialUI> uiPlayerPotential;
  Ref<PlayerStatsTransferUI> uiPlayerStat;
  Ref<PlayerTrainingPassDownUI> uiPlayerPassDown;

 private:
  struct Page {
    Type type;
    Ref<GrowthTab> screen;
    Ref<Toggle> toggle;
  };
  Page PageOf(Type type) const;
  void Show(Type type);
  void Leave(const Ref<GrowthTab>& screen);

  void OnClickTab(Type type);
  void OnEnchant() { OnClickTab(Type::PlayerEnchant); }
  void OnTraining() { OnClickTab(Type::PlayerTraining); }
  void OnRankUp() { OnClickTab(Type::PlayerRankUp); }
  void OnAwakening() { OnClickTab(Type::PlayerAwakening); }
  void OnPotential() { OnClickTab(Type::PlayerPotential); }
  void OnStat() { OnClickTab(Type::Stat); }
  void OnAction_RestorePopupOk();

  Ref<Object> go_ToggleGroup;
  Ref<Toggle> toggle_Enchant, toggle_Training, toggle_RankUp, toggle_Awakening, toggle_Potential, toggle_Stat;
  Ref<GrowthTab> current_;
};
