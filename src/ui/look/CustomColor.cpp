#include "ui/look/CustomColor.h"

#include "ui/look/ContentsColorTBL.h"

void CustomColor::Refresh() {
  auto reload = [](int uID, std::initializer_list<UIColor*> colors) {
    for (UIColor* color : colors) *color = ContentsColorTBL::GetUIColor(uID++);
  };
  reload(1,
         {&Color_01, &Color_02, &Color_03, &Color_04, &Color_05, &Color_06, &Color_07, &Color_08, &Color_09, &Color_10,
          &Color_11, &Color_12, &Color_13, &Color_14, &Color_15, &Color_16, &Color_17, &Color_18, &Color_19, &Color_20,
          &Color_21, &Color_22, &Color_23, &Color_24, &Color_25, &Color_26, &Color_27, &Color_28});
  reload(36, {&Color_36, &Color_37, &Color_38, &Color_39, &Color_40});
  reload(101, {&Color_101, &Color_102, &Color_103, &Color_104, &Color_105, &Color_106, &Color_107, &Color_108,
               &Color_109, &Color_110, &Color_111, &Color_112});
}
