/*
 * Fills a paged strip with one page per award, the four single awards before the ten golden
 * gloves, and starts the paging from the first page.
 */
#include "modes/season/awards/screens/SeasonMainAwardRankUI.h"

#include "engine/layout/Template.h"
#include "modes/season/awards/AwardUtility.h"
#include "modes/season/awards/screens/AwardRace.h"
#include "modes/season/awards/screens/AwardRaceItemUI.h"

TEMPLATE("Season/Item/AwardTicker", SeasonMainAwardRankUI)

void SeasonMainAwardRankUI::Apply() {
  using enum Season::PlayerAwardType;
  constexpr std::array kRaces{Season_MVP, Best_Pitcher, Best_Batter, Best_CP,   Golden_C,  Golden_1B, Golden_2B,
                              Golden_3B,  Golden_SS,    Golden_LF,   Golden_CF, Golden_RF, Golden_DH, Golden_P};
  constexpr float kSecondsEach = 2;
  while (races.size() < kRaces.size()) races.push_back(AddPage(kSecondsEach)->Get<AwardRaceItemUI>());
  // Pages are added only while there are fewer than the 14 races, so a second call refills the
  // same ones, and races[n] shows kRaces[n].
  for (int page = 0; Season::PlayerAwardType type : kRaces)
    races[page++]->Apply(Season::Utility::GetStringPlayerAwardTitle(type), Season::RaceLeaders(type));
  StartPaging();
  Rewind();
}
