/*
 * Reads how a season game is to be played, takes the payment for a quick game, and reports the
 * state of its advert limit.
 */
#include "standin/season/QuickPlay.h"

#include "league/PlayType.h"
#include "standin/Answer.h"
#include "standin/adverts/Adverts.h"
#include "user/items/ItemTypes.h"

namespace StandIn {

GameInProgress::Settings ReadSettings(PacketRead& in) {
  return {uint8_t(in.ReadEnum<Match::PlayType>()), uint8_t(in.ReadEnum<Match::PlayPart>()), in.ReadByte()};
}

bool PayForQuickPlay(User& user, GameInProgress::Settings& settings, int ticket, bool isByAdvert) {
  Adverts& adverts = user.Of<Adverts>();
  // The settings change before the payment is tried, so they hold only if this returns true. A
  // ticket goes before an advert; with neither, nothing is taken.
  settings.isQuick = ticket != 0 || isByAdvert;
  settings.usedTicket = ticket != 0;
  if (settings.usedTicket) return user.Spend(ticket, ITEM_EFFECT_CATEGORY::QuickTicket, 1);
  return !isByAdvert || adverts.Spend(At(adverts.counted, ADCOUNTLIMIT::SeasonPlayQuick), ADCategory::SeasonPlayQuick);
}

void WriteQuickAdLimit(PacketWriter& out, const User& user) {
  const Adverts::Limit& limit = At(user.Of<Adverts>().counted, ADCOUNTLIMIT::SeasonPlayQuick);
  out.Write(true, limit.views, limit.mostViews, limit.secondsToWait());
}

}  // namespace StandIn
