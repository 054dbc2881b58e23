#pragma once

#include "cards/PlayerBase.h"
#include "cards/growth/UpgradeUtility.h"
#include "team/scene/TeamManageSubScene.h"

class PlayerUpgradeSceneUI;

/// The sub-scene of team management for all kinds of card growth, such as enchanting and training.
class PlayerUpgradeScene : public TeamManageSubScene {
 public:
  using Category = TeamManage::Upgrade::Category;

  /// The sub-scene types that lead here, one for each kind of growth.
  static constexpr std::array kTypes{Type::PlayerEnchant,   Type::PlayerTraining,  Type::PlayerRankUp,
                                     Type::PlayerAwakening, Type::PlayerPotential, Type::Stat,
                                     Type::PlayerPassDown};

  explicit PlayerUpgradeScene(TeamManageScene& scene)
      : TeamManageSubScene(scene, Type::PlayerEnchant, WayBack::Skips) {}

  /// Leaves out the players whom the user has created.
  static CardList GetPlayerList_Player(Category category);
  static CardList GetAwakenPlayers(Category category);
  static CardList GetPlayerList(Category category);
  /// Remembers which screen is open, as the bars and the guide depend on it, and shows the titles in the top bar.
  static void SetSubSceneType(Type type);
  /// Removes the badges that a roster can no longer wear because a card has lost an enchant level, and tells the server
  /// and the user.
  static void OnOpen_TeamAbilityDeckCheckBox();

  void Enter() override;
  void Exit() override;
  bool OnBack() override;
  void Refresh() override;
  void Adjust() override { Refresh(); }

  /// The screen with a tab for each kind of growth; empty while this sub-scene is not open.
  Ref<PlayerUpgradeSceneUI> uiScene;
};
