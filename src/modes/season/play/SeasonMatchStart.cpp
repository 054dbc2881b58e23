/*
 * Requests the user's next game, or hands over to automatic play when several were chosen. A
 * single game goes from `OnStartMatchEx` through `TicketOrTell` to `Request`, while `AutoPlayer`
 * calls `TicketFor` and `Request` with its own configuration. The season's match data must hold
 * both team ids by the time `Request` runs.
 */
#include "modes/season/play/SeasonMatchStart.h"

#include "app/tables/constants/SystemDefineTBL.h"
#include "match/core/DataManager.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/messages/MatchStartMessages.h"
#include "modes/season/play/SeasonAutoTool.h"
#include "modes/season/scene/SeasonScene.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "user/items/ItemData.h"
#include "user/items/ItemManager.h"

namespace SeasonMatchStart {

std::optional<int> TicketFor(bool isQuickPlay) {
  // The 0 is a valid result, so callers test whether the optional holds a value, not whether the
  // number is zero.
  if (!isQuickPlay || SeasonManager::Inst().settings.isPlayQuickAD()) return 0;
  Ptr<ItemData> ticket = ItemManager::Inst().GetItemByEffCategory(ITEM_EFFECT_CATEGORY::QuickTicket);
  return ticket ? std::optional(ticket->nUniqueID) : std::nullopt;
}

std::optional<int> TicketOrTell() {
  constexpr StringId kQuickGame{911066}, kNoQuickTicket{911068};
  std::optional<int> ticket = TicketFor(SeasonManager::Inst().settings.playQuick() && !SeasonAutoTool::isTest());
  if (!ticket) MessageBoxUI::Open({.notiType = NotiType::Question, .title = kQuickGame, .msg = kNoQuickTicket});
  return ticket;
}

void Request(int roster, Match::PlayType type, Match::PlayPart part, int passInning, int ticket) {
  SeasonManager& season = SeasonManager::Inst();
  // Both functions take the same fields; each stage other than the pennant race uses the
  // postseason one.
  auto send = season.isPennantRace() ? Net::GProtocol::OnSend_R_SEASON_MATCHSTART
                                     : Net::GProtocol::OnSend_R_SEASON_POSTSEASON_MATCHSTART;
  const Match::DataManager& game = *season.matchDataMgr;
  send({game.homeTeamID(), game.awayTeamID(), roster, type, part, passInning, ticket, season.settings.isPlayQuickAD()});
}

static void OnQuickMatchStart() {
  // False means that there is no tool or no valid season, and that no game has been started.
  if (!SeasonAutoTool::AutoPlaying(SeasonManager::Inst().settings.autoPlayCount()))
    Log::Error("~~~~~~~~~~~~~~~~ AUTO MODE FAILED ~~~~~~~~~~~~~~~~");
}

void OnStartMatchEx(SeasonScene& scene) {
  constexpr StringId kAutoPlayBegins{911176};
  SeasonManager& season = SeasonManager::Inst();
  // An advert pays for one quick game only, so with an advert just that game is played.
  if (season.settings.autoPlayCount() > 1 && !season.settings.isPlayQuickAD()) {
    // Automatic play begins from the message's event, so nothing is requested here. A count of 3
    // takes this branch; a count of 1, or a game paid for by an advert, is requested below.
    return MessageUI::Active(kAutoPlayBegins, {.activeTime = SystemDefine::SeasonAutoStartDelay,
                                               .onEvent = {&scene, [] { OnQuickMatchStart(); }}});
  }
  if (std::optional<int> ticket = TicketOrTell())
    Request(season.settings.playRoster(), season.settings.playType(), season.settings.playStyle(),
            season.settings.passInning(), *ticket);
}

}  // namespace SeasonMatchStart
