#pragma once

#include "social/club/ClubTypes.h"

struct GoodsData;
namespace Club {
struct ClubBase;
}

/// What the club's screens and boxes ask of the servers, with the user's club and rank filled in. Outside the club
/// scene nothing is asked.
namespace ClubInterface {

/// The way to the club server, which ends in `OnConnectComplete`.
void OnConnectCServer();
/// Asks for all that the house shows.
void OnConnectComplete();

/// Shows that place of the scene.
void OnMoveSubScene(ClubSceneState sceneState);
void RefreshMainScene();
/// Only the cards, and the mark for those who want to join.
void RefreshClubPoint();

void OnClubCreate(const Club::ClubBase& club);
void OnClubInfoChange(const Club::ClubBase& club);

void OnClubEnter(int clubKey, const std::string& userDesc);
void OnClubEnterCancel(int clubKey);
void OnClubJoinRecvList(int pageNO);
void OnUserJoinConfirm(int userKey);
void OnUserJoinReject(const std::vector<int>& userKeys);

void OnUserLineup(int userKey, int divisionNO);
/// The members of any club.
void OnMemberView(int clubKey);
void OnClubOnlineMember();
void OnClubMemberAuthLevelChange(int userKey, ClubMemberLevel authLevel);
void OnClubMemberExpel(int userKey);
void OnClubQuit();

/// A line of the chat.
void OnWriteLiveTalk(const std::string& desc);
/// 0 is the main notice.
void OnWriteNotice(int idx, const std::string& desc);
/// A page of what has happened, from 0.
void OnRecvNewsFeedInfo(int pageNO);

/// With the club's points, which other members change too.
void OnClubBuffList();
void OnClubBuffEquip(int buffID, int slotIdx);
/// What buffs the club can buy.
void OnClubBuffShop();
/// In the amount that is selected.
void OnClubBuffBuy(const GoodsData& goods);

void OnTopClubRank(int pageNO);

/// How the clubs stand in the war.
void OnClubWarInfo();

/// Checks in for today.
void OnDailyCheckRecv();
/// Who has checked in today.
void OnDailyCheckInfo();
/// Who has donated, and how much the user still can.
void OnDonateInfo();
void OnDonate(int gold, int cash, int clubPoint, int clubExp);

}  // namespace ClubInterface
