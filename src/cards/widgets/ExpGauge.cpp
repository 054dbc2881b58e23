/*
 * Draws a percentage as a bar, a colour and a text.
 */
#include "cards/widgets/ExpGauge.h"

#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ProgressBar.h"
#include "ui/screens/UIUtil.h"

COMPONENT(ExpGauge)

void ExpGauge::Describe(Fields& f) { FIELDS(bar, label_Percent, fillingColor, fullColor); }

void ExpGauge::SetPercent(double percent, const Text& caption) {
  constexpr StringId kPercent{925305};
  // The bar takes a fraction: 50 gives 0.5.
  bar->Set(static_cast<float>(percent / 100));
  UIUtil::SetColor(bar->foreground, percent >= 100 ? fullColor : fillingColor);
  UIUtil::SetLabel(label_Percent, caption.empty() ? Manage::Utility::GetStringFormat(kPercent, percent) : caption);
}

// Only stores the colours; the bar shows them at the next `SetPercent`.
void ExpGauge::SetColors(Color filling, Color full) {
  fillingColor = filling;
  fullColor = full;
}
