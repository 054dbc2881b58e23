#pragma once

#include "app/helpers/ExpireTimer.h"
#include "cards/recipes/PlayerMaterial.h"

/// Monster cards are made from other player cards, and only while an event runs. This is the event.
struct MonsterEventInfo {
  MonsterEventInfo() = default;
  /// A negative `evNumber` means that there is no event.
  MonsterEventInfo(int evNumber, int evRemainTime);

  int eventNumber = 0;
  /// The seconds left, as last sent by the server.
  int eventRemainTime = 0;
  ExpireTimer expireTimer;
};

/// The popup on the main menu that announces the event.
struct MonsterEventPopUp {
  /// True if the main menu has something more important to show first.
  bool isSkip() const;

  /// True once the popup has been shown. It does not come again until the game is restarted.
  bool isActive = false;
  /// How many seconds the popup stays.
  float waitTime = 3;
};

/// One monster card and its recipe, with what the user has put into it.
struct MonsterMaterialInfo {
  int GetTotalMaterialCount() const;
  int GetRegisterCount() const;
  bool GetCanRegister() const { return GetRegisterCount() >= GetTotalMaterialCount(); }

  int eventType = -1, monsterID = 0, playerID = 0;
  /// True if the user has already made the card.
  bool isReward = false;
  std::vector<PlayerMaterial> lstPlayer;
};

/// The monster event and its cards.
class MonsterManager : public Singleton<MonsterManager> {
 public:
  void Destroy();

  bool isMonsterEvent() const { return !monsterEventInfo.expireTimer.isExpire(); }
  void SetEventInfo(const MonsterEventInfo& evInfo) { monsterEventInfo = evInfo; }

  /// Resets the event's cards, with nothing in their slots.
  void InitMonsterCardInfo(int eventType);
  /// Null if the event doesn't have that card.
  MonsterMaterialInfo* Find(int eventType, int monsterID);
  const MonsterMaterialInfo* selectMonsterCard() { return Find(selectEventType, selectMonsterID); }
  void SetSelectMonsterInfo(int eventType, int monsterID) { selectEventType = eventType, selectMonsterID = monsterID; }

  MonsterEventInfo monsterEventInfo;
  MonsterEventPopUp monsterEventPopUp;
  std::vector<MonsterMaterialInfo> lstData;

 private:
  int selectEventType = -1, selectMonsterID = 0;
};
