#include "menu/guide/GuideMarkRC.h"

#include "engine/layout/Template.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Guide/GuideMarkRC", GuideMarkRC)

void GuideMarkRC::Describe(Fields& f) {
  FIELD(label_Desc);
  METHOD(OnClickGuide);
}

void GuideMarkRC::SetLabelDesc(int /*pageNo*/, int /*guideNo*/) { UIUtil::SetActive(label_Desc, false); }
