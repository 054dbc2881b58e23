#include "engine/ui/ProgressBar.h"
#include "modes/season/progress/SeasonProgressBoxUI.h"
#include "tests/support/GameTest.h"
#include "tests/support/season/TestSeason.h"

namespace {

using ScheduleTest = GameTest;

TEST_F(ScheduleTest, ARegularSeasonThatIsOverShowsItsLastDays) {
  TestSeason season;
  season.isScoresOnly = true;
  season.PlayUntil(SeasonSeries::PennantResult);
  SeasonProgressBoxUI::Open(SeasonProgressBoxUI::Type::Schedule);
  SavePictures("season-schedule-over");
  EXPECT_EQ(driver.Get<ProgressBar>("slider_match")->value(), 1);
  std::string last = std::to_string(season->pennantRace.maxRoundNumber());
  EXPECT_TRUE(driver.TextOf("label_Currentseries").ends_with(last)) << driver.TextOf("label_Currentseries");
  EXPECT_FALSE(driver.Sees("Next game"));
}

}  // namespace
