#pragma once

#include "app/helpers/ExpireTimer.h"
#include "cards/PlayerMaterial.h"

/// The event in which monster cards can be made.
struct MonsterEventInfo {
  MonsterEventInfo() = default;
  /// A negative number means that there is none.
  MonsterEventInfo(int evNumber, int evRemainTime);

  int eventNumber = 0;
  /// As the server told them.
  int eventRemainTime = 0;
  ExpireTimer expireTimer;
};

/// The event's announcement on the main menu.
struct MonsterEventPopUp {
  /// Whether something else has the user's attention first.
  bool isSkip() const;

  /// It has been shown, and does not come again until the game is restarted.
  bool isActive = false;
  /// How many seconds it stays.
  float waitTime = 3;
};

/// One monster card, with what the user has put into it.
struct MonsterMaterialInfo {
  int GetTotalMaterialCount() const;
  int GetRegisterCount() const;
  bool GetCanRegister() const { return GetRegisterCount() >= GetTotalMaterialCount(); }

  int eventType = -1, monsterID = 0, playerID = 0;
  /// Already made.
  bool isReward = false;
  std::vector<PlayerMaterial> lstPlayer;
};

/// The monster event and its cards.
class MonsterManager : public Singleton<MonsterManager> {
 public:
  void Destroy();

  bool isMonsterEvent() const { return !monsterEventInfo.expireTimer.isExpire(); }
  void SetEventInfo(const MonsterEventInfo& evInfo) { monsterEventInfo = evInfo; }

  /// The event's cards, with nothing registered.
  void InitMonsterCardInfo(int eventType);
  /// Null for a card that the event does not have.
  MonsterMaterialInfo* Find(int eventType, int monsterID);
  const MonsterMaterialInfo* selectMonsterCard() { return Find(selectEventType, selectMonsterID); }
  void SetSelectMonsterInfo(int eventType, int monsterID) { selectEventType = eventType, selectMonsterID = monsterID; }

  MonsterEventInfo monsterEventInfo;
  MonsterEventPopUp monsterEventPopUp;
  std::vector<MonsterMaterialInfo> lstData;

 private:
  int selectEventType = -1, selectMonsterID = 0;
};
