#pragma once

#include "social/club/ClubTypes.h"
#include "social/club/scene/ClubSubScene.h"

class ClubMainSceneUI;

/// The house of the user's club as a place of the club scene.
class ClubMainScene : public ClubSubScene {
 public:
  explicit ClubMainScene(ClubScene& scene) : ClubSubScene(scene, Type::Main) {}

  /// Tells the user that they have no club, and then shows the list of clubs.
  static void TellNoClub();

  void Enter() override;
  void Exit() override;
  /// Counts the three answers without which the house is not shown: the club, its members, and what they write.
  void OnLoaded();
  void Refresh() override;
  /// Does what the user has chosen from the menu of a member.
  void OnMemberControll(ClubMemberControllMenuType menuType, int userKey);

  Ref<ClubMainSceneUI> subSceneUI;

 private:
  static constexpr int loadCompleteCount = 3;

  void Load();
  void OnClickSetup();
  void RefeshClubWar();
  /// Called when the number of users who want to join has changed.
  void OnApplicants();

  int loadDataCount = 0;
  /// True once the house has been shown.
  bool isApply = false;
};
