/*
 * Puts the golden gloves on a page of the season's results: sets the title bar, then hands the
 * golden glove prize to the shared panel, which fills in the rest.
 */
#include "modes/season/awards/screens/SeasonResultGoldenGlovePageUI.h"

#include "engine/layout/Template.h"
#include "modes/season/awards/screens/SeasonGoldenGloveUI.h"
#include "modes/season/rewards/AwardPrizes.h"

TEMPLATE("Season/Awards/GoldenGlovePage", SeasonResultGoldenGlovePageUI)

void SeasonResultGoldenGlovePageUI::Describe(Fields& f) {
  SeasonResultPageUI::Describe(f);
  FIELD(uiGloves);
}

void SeasonResultGoldenGlovePageUI::ApplyResult() {
  constexpr StringId kGoldenGloves{911109};
  SetTitlebarInfo(kGoldenGloves);
  uiGloves->Apply(Season::AwardPrize::OfGoldenGloves());
}
