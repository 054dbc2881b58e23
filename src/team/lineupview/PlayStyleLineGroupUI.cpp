/*
 * Switches between the four pieces of a style line so that at most one shows.
 */
#include "team/lineupview/PlayStyleLineGroupUI.h"

#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

COMPONENT(PlayStyleLineGroupUI)

void PlayStyleLineGroupUI::Describe(Fields& f) { FIELDS(line_On, line_Off, line_End_On, line_End_Off); }

// Null stands for no piece: `Init` passes it to hide those that are set.
void PlayStyleLineGroupUI::ShowOnly(const Ref<Object>& shown) {
  for (const auto& line : {line_On, line_Off, line_End_On, line_End_Off}) UIUtil::SetActive(line, line == shown);
}
