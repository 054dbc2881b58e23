/*
 * Writes texts into numbered labels and reports whether the number was in range.
 */
#include "ui/text/StringUIs.h"

#include "ui/screens/UIUtil.h"

namespace Unit {

void StringUIs::Describe(Fields& f) { FIELD(labels); }

bool StringUIs::Apply(int index, const Text& text) {
  if (!HasIndex(labels, index)) return false;
  UIUtil::SetLabel(labels[index], text);
  return true;
}

bool StringUIs::SetLabel(StringUIs& ui, int index, const Text& text) {
  // This fails only for an index outside `labels`, in which case no label has been touched.
  if (ui.Apply(index, text)) return true;
  Log::Error("[StringUIs] set label failed! : {0}.{1}", index, text.str());
  return false;
}

}  // namespace Unit
