/*
 * Plays the server's messages about the login state, the daily calendar, friendly matches, clubs,
 * the ticker, events and attendance to the client, and checks the scene, the managers, the marks
 * and the texts that result. `wire.Receive` hands a body to the handlers at once, whereas changes
 * of scene and timeouts need `driver.Frames` or `driver.Wait` before they show. Many results land
 * in singletons that other tests use too, so some tests first empty what they are about to count
 * or read. Several bodies, such as `FriendRoom` and `ServerEvents`, come from helpers, and the
 * numbers expected here must match them.
 */
#include "economy/ads/AdManager.h"
#include "economy/events/BannerManager.h"
#include "modes/versus/messages/FriendRoomMessages.h"
#include "social/club/ClubConnection.h"
#include "social/friends/FriendManager.h"
#include "social/missions/tables/MissionDailyTBL.h"
#include "social/ticker/BroadCastManager.h"
#include "social/ticker/MissionNoticeManager.h"
#include "team/users/UserRosterInfo.h"
#include "team/users/UserTeamInfo.h"
#include "team/users/UserVsRankInfo.h"
#include "tests/shell/Bodies.h"
#include "user/EVENT_INFO.h"
#include "user/notices/NoticeUtility.h"

namespace {

using enum PROTOCOL_TYPE;
using testing::ElementsAre;
using testing::IsEmpty;
using SocialHandlers = GlobalTest;

TEST_F(SocialHandlers, ALogoutByTheServerSaysWhy) {
  wire.Receive(E_USER_LOGOUT, u8{7});
  // The change of scene takes some frames, so the scene cannot be checked right after the message.
  driver.Frames(3);
  EXPECT_EQ(AppScene::sceneType(), SceneType::BreakScene);
  EXPECT_TRUE(driver.Sees("signed you out"));
}

TEST_F(SocialHandlers, ALogoutEndsAllOpenRequests) {
  // One request from each of two protocol enums is left open, so that the logout has to clear both
  // sorts.
  Net::Request(R_MAIL_LIST);
  Net::Request(PROTOCOL_TYPE_AX::R_USER_JOIN);
  wire.Receive(E_USER_LOGOUT, u8{7});
  // Long enough for an unanswered request to be noticed if the logout had left it open.
  driver.Wait(40);
  EXPECT_THAT(wire.actions.calls, IsEmpty()) << "nobody complains of a lost connection";
}

TEST_F(SocialHandlers, OnlyANewDayReplacesTheCalendar) {
  wire.Receive(E_DAILY_UPDATE, DailyUpdate(false));
  EXPECT_EQ(std::tuple(user.dailyData.btRemainCnt, user.dailyData.btAccumLogin, user.dailyData.btLoginCount),
            std::tuple(3, 40, 0));
  EXPECT_TRUE(user.eventDailyData.weeklyData.isAttendance && !user.eventDailyData.periodData.isAttendance);
  // An update within the same day leaves the mileage alone; the new day below brings it to 0.
  EXPECT_EQ(mileage(), 1000);

  Enter(SceneType::MainMenuScene);
  EXPECT_TRUE(wire.Receive(E_DAILY_UPDATE, DailyUpdate(true)));
  const NewDailyData& p = user.newDailyData;
  EXPECT_EQ(std::tuple(p.userCase, p.loginCnt, p.attend_RecvCount, p.mission_Current, p.mission_ClearCount,
                       p.mission_RecvCount),
            std::tuple(2, 5, 3, 4, 6, 2));
  EXPECT_EQ(mileage(), 0);
  EXPECT_EQ(BannerManager::Inst().dataList3.size(), 1);
}

TEST_F(SocialHandlers, ACompletedDailyMissionThatTheTableLacksIsMarkedButNotAnnounced) {
  // Earlier tests may have left notices in this singleton. Each call of `GetDicList` has to take
  // one out, or the loop would not end.
  MissionNoticeManager& notices = MissionNoticeManager::Inst();
  while (notices.GetDicCount() > 0) notices.GetDicList();
  // The table has no mission 0, so nothing can be announced, but the mark still counts it.
  wire.Receive(E_DAILY_MISSION_CHECK, 0);
  EXPECT_EQ(notices.GetDicCount(), 0);
  wire.Receive(E_DAILY_MISSION_CHECK, MissionDailyTBL::RandomRow()->nUID);
  EXPECT_TRUE(notices.GetDicList().contains(0));
  // Both messages raised the mark, although only the second one led to a notice.
  EXPECT_EQ(marks.GetNotiData(NoticeType::DailyMission), 2);
}

TEST_F(SocialHandlers, TheInviterWaitsAndWithdrawsAfterHalfAMinute) {
  global.OnSend_R_EXERCISE_INVITE_SEND(500, "Rivals");
  // The second invitation is dropped while the first is open: only id 500 goes out, and the name
  // shown later is still the first one.
  global.OnSend_R_EXERCISE_INVITE_SEND(600, "Too late");
  EXPECT_EQ(wire.TakeBytes(R_EXERCISE_INVITE_SEND), BodyBytes(500));
  wire.Receive(A_EXERCISE_INVITE_SEND, u8{0});
  EXPECT_TRUE(driver.Sees("Waiting for Rivals"));
  wire.Receive(E_EXERCISE_INVITE_DENY, u8{0});
  EXPECT_FALSE(driver.Sees("Waiting for Rivals"));
  // A refusal ends the waiting from the other side, so the client must not send a withdrawal as
  // well.
  EXPECT_THAT(wire.Sent(), IsEmpty());

  wire.Receive(A_EXERCISE_INVITE_SEND, u8{0});
  // The limit is tested from both sides: nothing is sent after 29 seconds, and the withdrawal is
  // out after 29 + 2 = 31.
  driver.Wait(29);
  EXPECT_THAT(wire.Sent(), IsEmpty());
  driver.Wait(2);
  EXPECT_THAT(wire.Sent(), ElementsAre("R_EXERCISE_INVITE_SEND_CANCEL"));
}

TEST_F(SocialHandlers, AnAcceptedInvitationLeadsToTheRoom) {
  // An invitation with the key 0 cannot be accepted, so joining sends nothing until one with a
  // real key, here 9, has arrived.
  wire.Receive(E_EXERCISE_INVITE, 0u, "Rivals", 2);
  Net::GProtocol::OnSend_R_EXERCISE_INVITE_JOIN(1);
  EXPECT_THAT(wire.Sent(), IsEmpty());
  wire.Receive(E_EXERCISE_INVITE, 9u, "Rivals", 2);
  Net::GProtocol::OnSend_R_EXERCISE_INVITE_JOIN(1);
  EXPECT_EQ(wire.TakeBytes(R_EXERCISE_INVITE_JOIN), BodyBytes(9u));

  // The room's message is handled while the versus scene is open at sub-scene 1, and has to move
  // it on to sub-scene 3.
  Enter(SceneType::VersusScene, 1);
  ASSERT_TRUE(wire.Receive(E_EXERCISE_INFO, FriendRoom()));
  driver.Frames(5);
  EXPECT_EQ(std::tuple(AppScene::sceneType(), AppScene::Inst().subSceneType), std::tuple(SceneType::VersusScene, 3));
  // The away side comes first in `vsMatchInfo`. The checks below use different values for the two
  // sides, 500 and 600, so swapped teams would be noticed.
  const auto& [away, home] = VersusManager::Inst().vsFriendly().vsMatchInfo;
  EXPECT_TRUE(home.isPlayTeam && !away.isPlayTeam);
  EXPECT_EQ(std::tuple(away.teamAbilityIDs[0], home.teamAbilityIDs[0]), std::tuple(500, 600));
  EXPECT_EQ(away.pitcher->playerEnchant, 5);
  EXPECT_TRUE(home.pitcher->isMyPlayer);
}

TEST_F(SocialHandlers, AnotherUsersLineupStaysApartFromTheUsersOwn) {
  ASSERT_TRUE(wire.Receive(A_USER_LINEUP, OtherLineup()));
  Ptr<UserTeamInfo> team = UserTeamInfo::Find(500);
  EXPECT_EQ(team->userDivision(), 1);
  Ptr<PlayerBase> catcher = team->rosterInfo->GetLineupBatterByIndex(1, 0);
  EXPECT_TRUE(catcher->playerEnchant == 6 && catcher->isVaildStatTransfers);
  EXPECT_TRUE(team->rosterInfo->GetLineupPitcherByIndex(1, 0)->isMyPlayer);
  EXPECT_EQ(team->vsRankInfo->GetModeRankInfo(Versus::eModeType::Action)->loseCount, 5);
  // If the other user's cards were put among the user's own, they could be found by id here.
  EXPECT_FALSE(cards.FindCard(41));
}

TEST_F(SocialHandlers, EachRefusalShowsItsText) {
  for (auto [id, code, text] : {std::tuple{A_EXERCISE_INVITE_SEND, 5, 912208},
                                {A_EXERCISE_INVITE_SEND, 7, 912211},
                                {A_EXERCISE_INVITE_JOIN, 9, 912210},
                                {A_FRIEND_REQUEST, 4, 961018},
                                {A_CLUB_BUFF_INFO, 1, 970070},
                                {A_CLUB_BUFF_INFO, 2, 970093},
                                {A_TUTORIAL_COMPLETE, 1, 992003},
                                {A_AGENT_START, 1, 936556},
                                {A_AGENT_UPDATE, 5, 970803},
                                {A_MISSION_PRODUCT_RECV, 3, 936401},
                                {A_MISSION_PRODUCT_RECV, 9, 936402}}) {
    // The body ends after the result code, so a handler has to deal with the refusal before it
    // reads any further field. The code is also part of the expected text, as in "5/0" for code 5.
    wire.Receive(id, u8(code));
    EXPECT_TRUE(Says(text, Format("{0}/0", code))) << NameOf(id) << " " << code;
  }
}

TEST_F(SocialHandlers, ScenesGoOnWithoutTheClubServer) {
  constexpr uint16_t kNobodyListens = 9;
  // The address points to a local port without a listener, so the connection fails instead of
  // hanging on a real server.
  wire.net.UpdateAddress(SERVER_TYPE::CSERVER, "127.0.0.1", kNobodyListens);
  for (SceneType scene : {SceneType::GamePlayScene, SceneType::VersusScene}) {
    Enter(scene);
    Club::EnterServer();
    // The attempt is over when its socket is gone; only then are the scene and the message worth
    // checking.
    ASSERT_TRUE(driver.WaitUntil([&] { return !wire.net.SocketNetwork(SERVER_TYPE::CSERVER); }));
    driver.Frames(5);
    EXPECT_EQ(AppScene::sceneType(), scene);
    EXPECT_TRUE(Says(912104));
    EXPECT_EQ(driver.IsShown("MessageUI/Block"), scene != SceneType::GamePlayScene) << "a match goes on below";
  }
}

TEST_F(SocialHandlers, TheMessagesAboutOpenRoomsWorkAlthoughNoScreenUsesThem) {
  VersusSetInfo& room = VersusManager::Inst().vsFriendly().setInfo;
  room.playRoster = 1;
  Net::GProtocol::OnSend_R_EXERCISE_CREATE(room);
  EXPECT_EQ(wire.TakeBytes(R_EXERCISE_CREATE), BodyBytes(u8{1}, u8{0}, u8{1}, u8{1}));
  // After the result, the five fields 0, 1, 3, 5 and 2 become a locked room, a relay, three
  // innings, stadium 5 and roster 2. A lock byte of 0 therefore means locked, and the room created
  // above as open sent 1.
  wire.Receive(A_EXERCISE_CREATE, u8{0}, u8{0}, u8{1}, u8{3}, 5, u8{2});
  EXPECT_EQ(std::tuple(room.isRoomLock, room.playType, room.inningType, room.stadiumID, room.playRoster),
            std::tuple(true, Match::PlayType::Relay, Versus::eInningType::Inning3, 5, 2));

  Net::GProtocol::OnSend_R_EXERCISE_QUICK_JOIN(room);
  // The request is built from what the answer has just stored: play type 1, innings 3 and roster
  // 2, not the roster 1 set at the start.
  EXPECT_EQ(wire.TakeBytes(R_EXERCISE_QUICK_JOIN), BodyBytes(u8{1}, u8{3}, u8{2}));
  Net::GProtocol::OnSend_R_EXERCISE_PLAYER_KICK(42);
  EXPECT_EQ(wire.TakeBytes(R_EXERCISE_PLAYER_KICK), BodyBytes(42));
  for (auto id : {A_EXERCISE_QUICK_JOIN, A_EXERCISE_QUICK_JOIN_CANCEL, A_EXERCISE_PLAYER_KICK}) {
    wire.Receive(id, u8{3}, 0);
    EXPECT_TRUE(Says(933110)) << NameOf(id);
    // Closes the box, so that the next id cannot pass on the text of the one before.
    MessageUI::Break();
  }

  wire.Receive(A_EXERCISE_FRIEND, u8{1}, u8{7}, 42, u8{0}, "Bee Liners");
  EXPECT_EQ(FriendManager::Inst().GetFriend(FriendType::Accept, 42)->friendName, "Bee Liners");
  // Set to 0 first, so that the 30 below can only come from the start of the match.
  cards.FindCard(2)->SetRemainRecharter(0);
  // Two card ids are named. Card 99 is not the user's and has to be skipped without an exception.
  wire.Receive(E_EXERCISE_MATCHSTART, u8{2}, 2, /*another user's*/ 99);
  EXPECT_EQ(cards.FindCard(2)->remainRecharter(), 30);
  EXPECT_THAT(wire.actions.exceptions, IsEmpty());
}

TEST_F(SocialHandlers, OnlyTheUsersClubLevelsUp) {
  Club::ClubBase& club = ClubManager::Inst().clubBase();
  // Joining club 8 with the code 4 triggers no request; club 7 with the code 10 leads to a
  // connection.
  wire.Receive(E_CLUB_JOIN_FINISH, u8{4}, 8);
  EXPECT_THAT(wire.Sent(), IsEmpty());
  wire.Receive(E_CLUB_JOIN_FINISH, u8{10}, 7);
  EXPECT_THAT(wire.Sent(), ElementsAre("R_CLUB_CONNECT"));
  // Club 7 is raised to level 3 and club 8 to level 4. Club 8 comes last, so if its message were
  // applied by mistake, the level would end at 4.
  for (int key : {7, 8})
    wire.Receive(PROTOCOL_TYPE_CX::E_CLUB_LEVEL_UP, key, u8(key - 4), i64{1}, i64{2}, i64{3}, u8{4}, u8{20});
  EXPECT_EQ(club.level, 3);
  wire.Receive(E_CLUB_EXPELLED, 0);
  EXPECT_FALSE(ClubManager::Inst().isJoin());
}

TEST_F(SocialHandlers, AMarkOfAnUnknownKindIsNoError) {
  wire.Receive(E_CONTENTS_NOTIFY, u8{200}, u8{1});
  wire.Receive(PROTOCOL_TYPE_CX::E_CLUB_REDBEAN_UPDATE, u8{200}, i16{1});
  EXPECT_THAT(wire.actions.exceptions, IsEmpty());
}

TEST_F(SocialHandlers, ALateAnswerAboutAMemberShowsNoMessage) {
  // Nobody in this test has asked for the member, just as if the screen that did were already
  // closed.
  wire.Receive(A_CLUB_MEMBER_INFO, u8{0}, Zeros(9), u8{0}, "Ann", u8{1}, u8{30}, u8{1}, i64{0}, 0, 0, u8{0});
  EXPECT_FALSE(MessageUI::main->isActive());
}

TEST_F(SocialHandlers, ABroadcastShowsANameAsItWasTyped) {
  BroadCastManager& ticker = BroadCastManager::Inst();
  // The ticker is shared, and lines left by other tests could be fetched in place of the expected
  // one.
  ticker.ClearGameNotice();
  ticker.Clear();
  // The kind 99 and the player 99999 are unknown. Both lines must be dropped, for the loop below
  // takes the first text it gets and that has to be the third message.
  wire.Receive(E_BROADCAST_MESSAGE, u8{99}, u8{0}, "Nobody", 1001, u8{1}, i64{1});
  wire.Receive(E_BROADCAST_MESSAGE, u8{1}, u8{0}, "Nobody", 99999, u8{1}, i64{1});
  wire.Receive(E_BROADCAST_MESSAGE, u8{1}, u8{0}, "[ff0000]Red", TestCards::kCatcher, u8{1}, i64{1});
  // The ticker may still be pausing after a line of another test.
  std::string line;
  driver.WaitUntil([&] {
    ticker.Update();
    return !(line = ticker.GetBroadCast()).empty();
  });
  // The name looks like colour markup, so it has to be changed before display for the brackets to
  // appear as letters.
  EXPECT_THAT(line, testing::HasSubstr(AsTyped("[ff0000]Red")));
}

TEST_F(SocialHandlers, ServerEventsReachTheManagersTheyConcern) {
  using namespace Net::EVENT_INFO;
  wire.Receive(A_SERVER_EVENT_INFO, ServerEvents());
  EXPECT_TRUE(ClubManager::Inst().clubWarInfo.isOpenedClubWar() && isScoutEvent && isWebEvent);
  EXPECT_EQ(
      std::tuple(trainingPointEvtRate, enchantCostDiscount, rankUpBonusEvtRate, awakeningCoachDisRate, pieceAddRate),
      std::tuple(1, 9, 13, 20, 22));
  EXPECT_EQ(AdManager::Inst().GetCountLimitData(ADCOUNTLIMIT::SkillChange)->maxCount, 5);
  EXPECT_EQ(AdManager::Inst().GetBingoData().curCount, 4);

  // 126 zero bytes make a complete body without events. The values live in a namespace, not in an
  // object, so this message has to clear what the one before has set.
  ASSERT_TRUE(wire.Receive(A_SERVER_EVENT_INFO, Zeros(126)));
  EXPECT_TRUE(awakeningExpEvts.empty() && awakeningCoachDisRate == 0);
  EXPECT_EQ(Get_SkillEventValue(SkillEventType::E_EVENT_SKILL_REGRANT_COST), 30);
}

TEST_F(SocialHandlers, ADayCountsAsAttendedOnlyIfItsGiftArrives) {
  // None of these three brings a usable gift: the first names item 0, the second the unknown item
  // 99999 and the third a count of 0. Each still carries a day number, which must not be taken
  // over.
  wire.Receive(A_DAILY_UPDATE_ATTENDANCE, u8{0}, u8{6}, 0, 0, 0, 0, i64{1}, i64{2}, i64{3}, u8{9});
  wire.Receive(A_DAILY_UPDATE_COMEBACK, u8{0}, u8{6}, 99999, 1, i64{1}, i64{2}, i64{3});
  wire.Receive(A_DAILY_UPDATE_ATTENDANCE_EVENT_14DAY, u8{0}, u8{6}, u8{1}, 101, 0, i64{1}, i64{2}, i64{3});
  EXPECT_EQ(std::tuple(user.dailyData.btLoginCount, user.newDailyData.loginCnt,
                       user.eventDailyData.periodData.attendanceCount),
            std::tuple(0, 0, -1));

  // The same three messages with one piece of item 101 each; now the days 6, 7 and 8 are stored.
  wire.Receive(A_DAILY_UPDATE_ATTENDANCE, u8{0}, u8{6}, 0, 0, 101, 1, i64{1}, i64{2}, i64{3}, u8{9});
  wire.Receive(A_DAILY_UPDATE_COMEBACK, u8{0}, u8{7}, 101, 1, i64{1}, i64{2}, i64{3});
  wire.Receive(A_DAILY_UPDATE_ATTENDANCE_EVENT_14DAY, u8{0}, u8{8}, u8{1}, 101, 1, i64{4}, i64{5}, i64{6});
  EXPECT_EQ(std::tuple(user.dailyData.btLoginCount, user.newDailyData.loginCnt,
                       user.eventDailyData.periodData.attendanceCount),
            std::tuple(6, 7, 8));
  // The messages carry whole balances and not differences, so the last one, with 4, 5 and 6,
  // decides.
  EXPECT_EQ(std::tuple(gold(), cash(), mileage()), std::tuple(4, 5, 6));

  user.newDailyData.userCase = 2;
  wire.Receive(A_COMEBACKMISSION_REWARD, u8{0}, 101, 1, i64{4}, i64{5}, i64{6}, u8{3}, 0, u8{2}, u8{0});
  EXPECT_TRUE(Says(936036, 2, "Comeback missions"));
  EXPECT_TRUE(wire.Receive(A_HOTTIME_INFO, u8{1}));
  // This message has no body at all; its arrival alone raises the mark.
  wire.Receive(E_FRIEND_REQUEST);
  EXPECT_EQ(marks.GetNotiData(NoticeType::Friend), 1);
}

}  // namespace
