#pragma once

#include "social/club/ClubTypes.h"
#include "social/club/scene/ClubSubScene.h"

class ClubMainSceneUI;

/// The sub-scene of the club scene that shows the house of the user's own club.
class ClubMainScene : public ClubSubScene {
 public:
  explicit ClubMainScene(ClubScene& scene) : ClubSubScene(scene, Type::Main) {}

  /// Tells the user that they have no club, and then shows the list of clubs.
  static void TellNoClub();

  void Enter() override;
  void Exit() override;
  /// Counts the answers that have arrived. The house is shown after three: the club, its members, and the notices and
  /// chat.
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
