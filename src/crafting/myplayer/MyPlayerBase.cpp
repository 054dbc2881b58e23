#include "crafting/myplayer/MyPlayerBase.h"

#include "cards/tables/TeamListTBL.h"

void MyPlayerCostumeData::Reset() {
  myPlayerCostumeData = {};
  SettingValue(MyCostumeType::HEIGHT, 180);
  SettingValue(MyCostumeType::FORM_ID, 1200001);
}

MyPlayerBase::MyPlayerBase(Ptr<PlayerBase> card) : playerBase(std::move(card)) {
  playerBase->isMyPlayer = true;
  PlayerData& data = playerData();
  data.kind = data.subKind = kMyPlayerKind;
  data.isRetired = 1;
  data.teamNo = data.backNO = -1;
  costumeDataValue.Reset();
  pitchGrowStat.fill({.pitchID = -1});
}

void MyPlayerBase::SetPlayerName(const std::string& name) {
  PlayerData& data = playerData();
  data.nameData = data.fullNameData = data.firstNameData = data.lastNameData = PlayerName(name);
}

void MyPlayerBase::SetPlayerTeam(int teamNo) {
  playerData().teamNo = teamNo;
  if (const auto* team = TeamListTBL::GetDataFromTeamNO(teamNo)) playerData().teamID = team->teamID;
}
