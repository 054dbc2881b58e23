/*
 * Checks that the percentages of two promises are added up before they raise 1000 gold, and only
 * up to a cap.
 */
#include "standin/Peers.h"
#include "standin/buffs/Benefits.h"

using namespace StandIn;

TEST(Benefits, PromisedBenefitsAddUpButOnlyToTheLimit) {
  static int first, second;
  [[maybe_unused]] static const Promise kPromises[] = {
      {[](const Peers&, const User&, Benefit benefit) { return benefit == Benefit::SeasonWinGold ? first : 0; }},
      {[](const Peers&, const User&, Benefit) { return second; }}};
  Peers peers;
  auto raised = [&](int one, int other) {
    first = one;
    second = other;
    return Raised(1000, peers, peers.user, Benefit::SeasonWinGold);
  };
  EXPECT_EQ(raised(20, 10), 1300);
  // 40 and 20 make 60 percent, but 1000 grows by only 50 percent.
  EXPECT_EQ(raised(40, 20), 1500);
  // The promises outlast this test, so they must promise nothing to later ones.
  first = second = 0;
}
