/*
 * Reads the game info, item and club messages that bring the user's data after a login. The
 * readers take their fields from the packet at once, in the order of the body, and queue the
 * updates of the managers on a `LoadEvent`. `Apply` then makes these updates in the order in which
 * they were queued, so a later one can build on an earlier one. Each kind of message adds to the
 * count that completes the login, and the game info also adds the club's step for a user without a
 * club.
 */
#include "shell/login/LoadMessages.h"

#include "cards/CardManager.h"
#include "cards/collection/CollectionManager.h"
#include "cards/equipment/EquipManager.h"
#include "cards/equipment/UniformUtility.h"
#include "cards/staff/StaffManager.h"
#include "economy/events/BannerManager.h"
#include "economy/shop/ConditionalManager.h"
#include "menu/tutorial/TutorialManager.h"
#include "net/GServer.h"
#include "shell/login/LoadEvent.h"
#include "social/club/ClubManager.h"
#include "social/club/ClubUtility.h"
#include "team/recruit/pieces/PlayerPieceManager.h"
#include "user/UserBase.h"
#include "user/items/ItemManager.h"
#include "user/notices/NoticeUtility.h"
#include "user/trophies/TrophyRoomManager.h"

namespace Net::GProtocol {
namespace {

// Neither number is sent by the server: the packet simply holds this many entries. A wrong value
// here would shift every field that is read after them.
constexpr int kNoticeCount = 41, kClubBuffSlots = 5;

void ReadUser(PacketRead& in, LoadEvent& event) {
  uint8_t teamNo, nation, unused;
  std::string teamName;
  int64_t gold, cash, mileage;
  int cardRoom, staffRoom, userKey;
  in.Into(teamNo, teamName, nation, gold, cash, mileage, unused, cardRoom, staffRoom, userKey);
  // The change runs only after this function has returned, so it must hold copies. References to
  // the local variables would dangle.
  event.Later([=] {
    UserBase& user = UserBase::Inst();
    user.SetUserKey(userKey);
    user.SetTeamNo(teamNo);
    user.TeamName = teamName;
    user.nNation = nation;
    user.Point_Change(gold);
    user.Cash_Change(cash);
    user.Mileage_Change(mileage);
    CardManager::Inst().ResetInvenCount(cardRoom);
    StaffManager::Inst().ResetInvenCount(staffRoom);
  });
}

// Takes exactly 41 counts of two bytes each, 82 bytes, and the position of a count is its
// `NoticeType`. The old notices are cleared before the new counts are checked.
void ReadNotices(PacketRead& in, LoadEvent& event) {
  std::array<int16_t, kNoticeCount> counts;
  for (int16_t& count : counts) count = in.ReadInt16();
  event.Later([=] {
    Manage::Utility::ClearNotiData();
    for (int type = 0; type < kNoticeCount; ++type) Manage::Utility::CheckCondition(NoticeType(type), counts[type]);
    Manage::Utility::CheckCondition(ClubNoticeType::ClubWeeklyMission, 0);
  });
}

void ReadProgress(PacketRead& in, LoadEvent& event) {
  auto collections = in.ReadIDs();
  uint8_t month, maxCount, count, userCase, term, giftsTaken, mission, rewardsTaken, tutorials;
  int missionProgress, remainTime, trainingPoints;
  in.Into(month, maxCount, count, userCase, term, giftsTaken, mission, missionProgress, rewardsTaken, remainTime,
          tutorials, trainingPoints);
  event.Later([=] {
    UserBase& user = UserBase::Inst();
    // The packet has `maxCount` before `count`, but this call takes them the other way round. The
    // same `count` also goes into `newDailyData` below.
    user.dailyData.SetLoginData(month, count, maxCount);
    user.dailyData.isLoadDailyCheck = true;
    user.newDailyData.Apply(userCase, count, remainTime, giftsTaken, missionProgress, rewardsTaken, mission, true,
                            term);
    user.trainingPoint.Set(trainingPoints);
    CollectionManager::Inst().SettingInitCollection(collections);
    TutorialManager::Inst().CompleteCount = tutorials;
  });
}

void OnRecv_LOAD_DirectBannerEvent(PacketRead& in, LoadEvent& event) {
  // The clearing is queued before the entries, so this list replaces the old one.
  event.Later([] { BannerManager::Inst().Clear(); });
  event.Section([&] {
    BannerData banner;
    in.Into(banner.uIDx, banner.bannername, banner.openSceneCode, banner.openSceneSubCode, banner.moveSceneCode,
            banner.moveSceneSubCode);
    banner.expireTimer.Active(in.ReadInt32());
    return [=] { BannerManager::Inst().Add(banner); };
  });
}

// Adds the first group of offers to `BannerManager` without clearing it. It must therefore be
// queued after `OnRecv_LOAD_DirectBannerEvent`, whose clearing would otherwise remove these offers
// again. The second group has its own manager, which is cleared here.
void ReadOffers(PacketRead& in, LoadEvent& event) {
  event.Section([&] {
    DirectBannerData offer;
    in.Into(offer.uIDx, offer.openSceneCode, offer.openSceneSubCode, offer.goodsID, offer.bannerUID, offer.itemID,
            offer.chargeID, offer.itemCount, offer.bonusItemUID, offer.bonusCount, offer.bonusMileage);
    offer.eventType = GoodsEventType(in.ReadByte());
    in.Into(offer.remainMaxCount, offer.remainCount);
    offer.expireTimer.Active(in.ReadInt32());
    return [=] { BannerManager::Inst().Add(offer); };
  });
  event.Later([] { ConditionalManager::Inst().Clear(); });
  event.Section([&] {
    ConditionalShopData offer;
    int seconds;
    in.Into(offer.orderNo, offer.conditionalShopUID, offer.chargeID, seconds, offer.itemID, offer.itemCount,
            offer.bonusItemUID, offer.bonusCount, offer.bonusMileage);
    offer.expireTimer.Active(seconds);
    return [=] { ConditionalManager::Inst().AddData(offer); };
  });
}

void OnRead_A_EQUIP_ITEMs(PacketRead& in, LoadEvent& event) {
  // The count before these entries is an `int16_t`, not the single byte that `Section` reads by
  // default.
  event.Section<int16_t>([&] {
    int uID, itemID, exp;
    uint8_t transcend;
    in.Into(uID, itemID, exp, transcend);
    return [=] { EquipManager::Inst().AddEquip(uID, itemID, exp, transcend); };
  });
}

void OnRead_A_USED_EQUIPs(PacketRead& in, LoadEvent& event) {
  event.Section<int16_t>([&] {
    int cardID, equipID;
    in.Into(cardID, equipID);
    return [=] {
      // The lookups happen when the change is made and not while reading. By then the pieces
      // queued by `OnRead_A_EQUIP_ITEMs` in the same message have been added, which is why that
      // reader must come first. The cards are not in this message and must have been loaded
      // already.
      Ptr<EquipBase> piece = EquipManager::Inst().FindEquip(equipID);
      Ptr<PlayerBase> card = CardManager::Inst().FindCard(cardID);
      // A pair with an unknown piece or card is skipped with a warning, and the rest of the
      // message is still applied.
      if (!piece) return Log::Warning("[LOAD] eqBase({0}) find is failed!", equipID);
      if (!card) return Log::Warning("[LOAD] card({0}) find is failed!", cardID);
      // The link is kept on both sides: the card gets the type and item of the piece, and the
      // piece gets the ID of the card.
      card->OnEquip(piece->enum_EquipType(), piece->itemID());
      piece->playerUniqueID = cardID;
    };
  });
}

void ReadClub(PacketRead& in, LoadEvent& event) {
  int64_t points;
  std::string name;
  int emblemKey;
  uint8_t level, members, maxMembers;
  in.Into(points, name, emblemKey, level, members, maxMembers);
  event.Later([=] {
    Club::ClubBase& club = ClubManager::Inst().clubBase();
    club.SetClubPoint(points);
    club.clubName = name;
    club.emblem.SetEmblemKey(emblemKey);
    club.level = level;
    club.curMemberCnt = members;
    club.maxMemberCnt = maxMembers;
  });
}

void ReadMembership(PacketRead& in, LoadEvent& event) {
  uint8_t authLevel, divisionNo;
  int64_t accExp;
  int secondsSinceJoin;
  in.Into(authLevel, accExp, secondsSinceJoin, divisionNo);
  event.Later([=] {
    ClubManager& clubs = ClubManager::Inst();
    const UserBase& user = UserBase::Inst();
    Club::User& me = *clubs.myMemberInfo;
    // The club key, user key, name, team and nation are not in this part of the packet. They are
    // copied from what `OnRecv_E_LOAD_GAMEINFO` has stored, so that message must be applied first.
    me.clubKey = clubs.clubBase().clubKey;
    me.userKey = user.nUserKey();
    me.userName = user.TeamName;
    me.teamNO = user.TeamNo();
    me.nationNO = user.nNation;
    me.authLevel = ClubMemberLevel(authLevel);
    me.accExp = accExp;
    me.joinDate = Club::Utility::GetLocalTime(secondsSinceJoin);
    me.divisionNo = divisionNo;
    me.isLogin = true;
    // The check keeps the user from being listed twice if the message comes again.
    if (!Contains(clubs.members().lstUsers, clubs.myMemberInfo)) clubs.members().Add(clubs.myMemberInfo);
  });
}

}  // namespace

Result OnRecv_E_LOAD_GAMEINFO(PacketRead& in) {
  LoadEvent event(in);
  ReadUser(in, event);
  ReadNotices(in, event);
  ReadProgress(in, event);
  OnRecv_LOAD_DirectBannerEvent(in, event);
  // The braces matter: they guarantee that the number is read before the double. Arguments in
  // parentheses could be evaluated in either order.
  auto services = in.ReadList([&] { return PremiumServiceData{in.ReadInt32(), in.ReadDouble()}; });
  int clubKey = in.ReadInt32();
  auto guides = in.ReadList([&] { return GuideData{in.ReadInt32(), in.ReadInt32()}; });
  ReadOffers(in, event);

  // References are enough here, because `Apply` runs before this function returns and its local
  // variables still exist.
  event.Later([&] {
    UserBase::Inst().lstPremiumServiceData = services;
    UserBase::Inst().lstGuidData = guides;
    ClubManager::Inst().clubBase().clubKey = clubKey;
    if (!ClubManager::Inst().isJoin()) {
      // A user without a club gets no `E_LOAD_CLUBINFO`, so the login must not wait for it: its step is counted here.
      Packet::Unlock(PROTOCOL_TYPE::E_LOAD_CLUBINFO);
      GServer::OnAddLoadDataCount(1);
    }
    // The step of this message itself, so it adds 1 for a user with a club and 2 for one without.
    // The new count is not compared with `loadCompleteCount` here. Only `CountStep` does that, so
    // a later message has to complete the login.
    GServer::OnAddLoadDataCount(1);
    Manage::Utility::CheckNoticeMark();
    ItemManager::Inst().Initialize();
    PlayerPieceManager::Inst().Initialize();
  });
  return event.Apply();
}

Result OnRecv_E_LOAD_ITEMINFO(PacketRead& in) {
  LoadEvent event(in, LoadEvent::Kind::Piece);
  event.Section<uint16_t>([&] {
    int uniqueID, itemID, stackCount, expireTime, slotIndex;
    bool isEquipped;
    in.Into(uniqueID, itemID, stackCount, isEquipped, expireTime, slotIndex);
    return [=] { ItemManager::Inst().AddItem(uniqueID, itemID, stackCount, isEquipped, expireTime, slotIndex); };
  });
  OnRead_A_EQUIP_ITEMs(in, event);
  OnRead_A_USED_EQUIPs(in, event);
  event.Section<uint16_t>([&] {
    Trophy::TrophyRoomData trophy;
    in.Into(trophy.UID, trophy.stackCount, trophy.totalCount);
    return [=] { TrophyRoomManager::Inst().AddTrophyData(trophy); };
  });
  // Queued after both equipment sections, so the uniforms are refreshed with the new pieces in
  // place.
  event.Later([] { Manage::Utility::RefreshUniformToRosterAll(); });
  // A closing byte of 0 marks the last piece. Three messages that end in 1, 1 and 0 thus add one
  // step together, and the login does not depend on how many pieces there are.
  if (in.ReadByte() == 0) event.CountStep();
  return event.Apply();
}

Result OnRecv_E_LOAD_CLUBINFO(PacketRead& in) {
  LoadEvent event(in);
  ClubManager& clubs = ClubManager::Inst();
  // This is asked while reading, not in a queued change, because it decides how the body is laid
  // out. If the answer were wrong, the club's fields would be taken for buff slots, or the other
  // way round.
  if (clubs.isJoin()) ReadClub(in, event);
  // The level is looked up when the change runs, so it is the one that `ReadClub` has just queued.
  event.Later([&] { clubs.buffs().Initialize(clubs.clubBase().level); });
  for (int slot = 0; slot < kClubBuffSlots; ++slot) {
    int uID, remainSec;
    in.Into(uID, remainSec);
    // `slot`, `uID` and `remainSec` end with each pass of the loop and must be copied, while the
    // manager can be held by reference.
    event.Later([=, &clubs] { clubs.buffs().Equip(slot, uID, remainSec); });
  }
  ReadMembership(in, event);
  event.CountStep();
  event.Section([&] {
    auto type = ClubNoticeType(in.ReadByte());
    int count = in.ReadInt16();
    return [=] {
      // An unknown type is ignored only now, after its count has been read, so the entries behind
      // it stay in place.
      if (type < ClubNoticeType::Max) Manage::Utility::CheckCondition(type, count);
    };
  });

  int latestSeasonNo, lastSeasonNo;
  int64_t contributionPoint;
  uint8_t rewardState, unused;
  in.Into(latestSeasonNo, lastSeasonNo, contributionPoint, rewardState, unused);
  event.Later([&] {
    clubs.clubWarInfo.warBaseInfo.SetRewardInfo(latestSeasonNo, lastSeasonNo, contributionPoint);
    clubs.clubWarInfo.warBaseInfo.SetRewardState(rewardState);
  });
  return event.Apply();
}

}  // namespace Net::GProtocol
