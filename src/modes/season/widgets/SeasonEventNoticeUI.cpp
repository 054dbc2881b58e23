/*
 * Builds the tool tip from the two current event rates and hides the whole object when neither
 * gives a line.
 */
#include "modes/season/widgets/SeasonEventNoticeUI.h"

#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "ui/controls/ToolTip.h"
#include "user/EVENT_INFO.h"

TEMPLATE("Season/Item/EventNotice", SeasonEventNoticeUI)

void SeasonEventNoticeUI::Describe(Fields& f) { FIELD(toolTip_Event); }

void SeasonEventNoticeUI::Apply() {
  using namespace Net::EVENT_INFO;
  std::string text;
  for (auto [textID, rate] : {std::pair{926016, playPoint}, {926017, seasonTrainingPoint}}) {
    // A rate of 1 changes nothing, so rates 2 and 1 give one line without a break.
    if (rate > 1) text += (text.empty() ? "" : "\n") + Manage::Utility::GetStringFormat(textID, rate);
  }
  object().SetActive(!text.empty());
  toolTip_Event->SetString(text);
}
