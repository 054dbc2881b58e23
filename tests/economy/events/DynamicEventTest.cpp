#include "economy/events/dynamic/DynamicEventManager.h"
#include "tests/support/Road.h"

namespace {

class DynamicEvents : public Road {};

TEST_F(DynamicEvents, TheMenuMarksTheRouletteWhileATurnIsFreeOrAnEventRuns) {
  constexpr auto kRoulette = DynamicEvent::Type::Roulette;
  auto mark = [&](bool isEvent, bool isFree) {
    DynamicEventManager::Inst().SetEvent(MakePtr<RouletteEvent>(isEvent, isFree));
    DynamicEventManager::Inst().UI_Refresh(kRoulette);
    return driver.IsShown("Label_RouletteEvent") ? driver.TextOf("Label_RouletteEvent") : "";
  };
  SignIn();
  EXPECT_FALSE(driver.IsShown("Label_RouletteEvent"));
  EXPECT_EQ(mark(false, true), "Free spin");
  SavePictures("RouletteMark");
  EXPECT_EQ(mark(true, true), "Event on now");
  EXPECT_EQ(mark(false, false), "");
  mark(true, false);
  DynamicEventManager::Inst().RemoveEventData(kRoulette);
  Frames(2);
  EXPECT_FALSE(driver.IsShown("Label_RouletteEvent"));
}

}  // namespace
