#pragma once

#include "social/club/ClubTypes.h"
#include "ui/screens/UIBase.h"

class ClubBattleInfoUI;
class ClubMainBuffInfoUI;
class ClubMainMemberUI;
class ClubMyInfoListUI;

/// The panels on the club's main screen about the user's own club: its figures, buffs, members and club war.
class ClubMainMyInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Clear() override;

  void Apply();
  void RefreshList();
  void RefreshBuffInfo();
  void RefreshBattleInfo();

  Callback<> onClickSetup;
  Callback<ClubMemberControllMenuType, int> onMemberControll;

 private:
  Ref<ClubMyInfoListUI> uiInfoList;
  Ref<ClubMainBuffInfoUI> uiBuffInfo;
  Ref<ClubMainMemberUI> uiMembers;
  Ref<ClubBattleInfoUI> uiBattleInfo;
};
