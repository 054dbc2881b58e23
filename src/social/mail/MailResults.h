#pragma once

#include "user/items/ItemUnit.h"

class EquipBase;
class PlayerBase;
class StaffBase;
struct MailData;

namespace Net {

struct MailRecvInfo {
  void Add(Ptr<MailData> mail) { lstMail.push_back(std::move(mail)); }

  /// How many mails the whole mailbox holds.
  int totalCount = 0;
  std::vector<Ptr<MailData>> lstMail;
};

/// What the user got by opening mail.
struct MailOpenInfo {
  void AddOpenMailUID(int mailUID) { openMailUIDs.push_back(mailUID); }
  void AddObtainItem(int itemID, int itemCount) { obtainItems.Add({itemID, itemCount}); }
  void AddObtainPlayer(Ptr<PlayerBase> player) { obtainPlayers.push_back(std::move(player)); }
  void AddObtainEquip(Ptr<EquipBase> equip) { obtainEquips.push_back(std::move(equip)); }
  void AddObtainStaff(Ptr<StaffBase> staff) { obtainStaffs.push_back(std::move(staff)); }
  void SetInvenItemCount(int count) { invenItemCount = count; }
  void SetObtainMoney(int64_t gold, int64_t cash, int64_t mileage, int trainingPoint) {
    obtainPoint = gold;
    obtainCash = cash;
    obtainMileage = mileage;
    obtainTrainingPoint = trainingPoint;
  }
  void SetRamainMoney(int64_t gold, int64_t cash, int64_t mileage, int trainingPoint) {
    remainPoint = gold;
    remainCash = cash;
    remainMileage = mileage;
    remainTrainingPoint = trainingPoint;
  }

  std::vector<int> openMailUIDs;
  // These were added to the user's collections.
  ItemUnitsEx obtainItems;
  std::vector<Ptr<PlayerBase>> obtainPlayers;
  std::vector<Ptr<EquipBase>> obtainEquips;
  std::vector<Ptr<StaffBase>> obtainStaffs;
  // The content of each mail, for display only.
  ItemUnitsEx ShowobtainItems;
  std::vector<Ptr<PlayerBase>> ShowobtainPlayers;
  std::vector<Ptr<StaffBase>> ShowobtainStaffs;
  /// How many of the received items the inventory lists; uniforms are not shown there.
  int invenItemCount = 0;
  int64_t obtainPoint = 0, obtainCash = 0, obtainMileage = 0;
  int obtainTrainingPoint = 0;
  int64_t remainPoint = 0, remainCash = 0, remainMileage = 0;
  int remainTrainingPoint = 0;
};

}  // namespace Net
