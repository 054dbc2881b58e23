#pragma once

#include "social/club/ClubTypes.h"

struct GoodsData;
namespace Club {
struct ClubBase;
}

/// Sends the requests of the club's screens and boxes, and adds the user's club and rank to them. Does nothing outside
/// the club scene.
namespace ClubInterface {

/// Connects to the club server and registers the user there.
void OnConnectCServer();
/// Asks for everything that the club's main screen shows.
void OnConnectComplete();

/// Asks for the user's club. `onRead` is called once the club house has the answer; never if the server refuses, or if
/// the answer is lost.
void OnMyClub(bool isAwaited = true, Callback<> onRead = {});

/// Changes to this sub-scene of the club scene.
void OnMoveSubScene(ClubSceneState sceneState);
void RefreshMainScene();
/// Updates only what the club's main screen shows about the club, its online members and the users who want to join.
void RefreshClubPoint();

void OnClubCreate(const Club::ClubBase& club);
void OnClubInfoChange(const Club::ClubBase& club);

void OnClubEnter(int clubKey, const std::string& userDesc);
void OnClubEnterCancel(int clubKey);
void OnClubJoinRecvList(int pageNO);
void OnUserJoinConfirm(int userKey);
void OnUserJoinReject(const std::vector<int>& userKeys);

void OnUserLineup(int userKey, int divisionNO);
/// Asks for the members of any club.
void OnMemberView(int clubKey);
void OnClubOnlineMember();
void OnClubMemberAuthLevelChange(int userKey, ClubMemberLevel authLevel);
void OnClubMemberExpel(int userKey);
void OnClubQuit();

/// Writes a line into the chat.
void OnWriteLiveTalk(const std::string& desc);
/// Writes a notice; `idx` 0 is the main notice.
void OnWriteNotice(int idx, const std::string& desc);
/// Asks for a page of the club's news; pages count from 0.
void OnRecvNewsFeedInfo(int pageNO);

/// Asks for the club's buffs. Asks for its points, too, because other members may have changed them.
void OnClubBuffList();
void OnClubBuffEquip(int buffID, int slotIdx);
/// Asks which buffs the club can buy.
void OnClubBuffShop();
/// Buys a buff for the club, in the amount that is selected in `goods`.
void OnClubBuffBuy(const GoodsData& goods);

void OnTopClubRank(int pageNO);

/// Asks how the clubs stand in the club war.
void OnClubWarInfo();

/// Checks the user in to their club, which they can do once a day.
void OnDailyCheckRecv();
/// Asks which members have checked in today.
void OnDailyCheckInfo();
/// Asks who has donated, and how much the user can still donate.
void OnDonateInfo();
void OnDonate(int gold, int cash, int clubPoint, int clubExp);

}  // namespace ClubInterface
