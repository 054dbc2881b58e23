// What the main menu asks on entry and through its buttons: an ordinary day.

#include "standin/Answer.h"
#include "standin/adverts/Adverts.h"
#include "standin/club/War.h"
#include "standin/equipment/EquipExchange.h"
#include "standin/pieces/PieceEvent.h"

static constexpr uint8_t kNone = 0;

ANSWER(PROTOCOL_TYPE::R_HOTTIME_INFO) { session.Reply(kOK, kNone, kNone); }

ANSWER(PROTOCOL_TYPE::R_NOTICE_BOARD) {
  session.Reply(uint8_t{1}, /*id*/ 1, /*seconds*/ 86400.0, /*minutes between showings*/ 10,
                "새 시즌이 시작되었습니다. 플레이 볼!", "A new season has begun. Play ball!",
                "新シーズン開幕！プレイボール！", "新赛季开始了。开始比赛！",
                "Ha comenzado una nueva temporada. ¡A jugar!");
}

ANSWER(PROTOCOL_TYPE::R_SERVER_EVENT_INFO) {
  constexpr uint8_t kUsualRewards = 1;
  const StandIn::GrowthEvents& growth = session.peers().growthEvents;
  auto& adverts = session.user().Of<StandIn::Adverts>();
  adverts.Renew();
  const StandIn::MonsterEvent& monsters = session.peers().monsterEvent;
  StandIn::WarSeason war = StandIn::CurrentWar(session.peers().users);
  session.Reply(
      war.no, war.secondsLeft, StandIn::HasEnteredWar(session.peers().users, session.user().clubKey),
      /*market sale*/ kNone, uint8_t(growth[StandIn::GrowthEvent::MarketTickets]),
      [&](PacketWriter& out) { StandIn::WriteEquipEvents(out, growth, /*withItem*/ false); }, monsters.number,
      monsters.secondsLeft(), /*skills*/ kNone, [&](PacketWriter& out) { growth.WriteRates(out); }, kUsualRewards,
      kUsualRewards, [&](PacketWriter& out) { growth.WriteScouts(out); },
      [&](PacketWriter& out) { adverts.WriteLimits(out); }, [&](PacketWriter& out) { growth.WriteAwakening(out); },
      StandIn::PieceEvent::Now(session.peers().users).shownBonus(), /*web event*/ false);
}
