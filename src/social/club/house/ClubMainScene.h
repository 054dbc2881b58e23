#pragma once

#include "social/club/ClubTypes.h"
#include "social/club/scene/ClubSubScene.h"

class ClubMainSceneUI;

/// The house of the user's club as a place of the club scene.
class ClubMainScene : public ClubSubScene {
 public:
  explicit ClubMainScene(ClubScene& scene) : ClubSubScene(scene, Type::Main) {}

  /// Tells the user that he has no club, and then shows him the others.
  static void TellNoClub();

  void Enter() override;
  void Exit() override;
  /// One of the three answers has come without which the house is not shown: the club, its members, what they say.
  void OnLoaded();
  void Refresh() override;
  /// What the user has chosen from the menu of a member.
  void OnMemberControll(ClubMemberControllMenuType menuType, int userKey);

  Ref<ClubMainSceneUI> subSceneUI;

 private:
  static constexpr int loadCompleteCount = 3;

  void Load();
  void OnClickSetup();
  void RefeshClubWar();
  /// Somebody has asked to join, or no longer does.
  void OnApplicants();

  int loadDataCount = 0;
  /// The house has been shown.
  bool isApply = false;
};
