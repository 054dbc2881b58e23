#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "cards/collection/CollectionManager.h"
#include "social/missions/collection/CollectionMessages.h"

/// Claims the rewards of the collection book, which has lists of cards to own. The growing team completes some by
/// itself; the fan buys no cards for them.
static const Habit kCollectionBook(Habit::Claim, [](Fan& fan) {
  using namespace Net::GProtocol;
  CollectionManager& book = CollectionManager::Inst();
  book.CheckingCardLineup();
  for (const auto& [id, theme] : book.CollectionList) {
    if (theme.State != CollectionSeriesData::State::NeedReward) continue;
    Fan::Must(OnSend_R_COLLECTION_REWARD(id));
    PacketRead in = fan.Await(PROTOCOL_TYPE::A_COLLECTION_REWARD);
    Fan::Must(OnRecv_A_COLLECTION_REWARD(in));
  }
});
