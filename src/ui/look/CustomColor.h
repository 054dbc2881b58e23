#pragma once

#include "ui/look/UIColor.h"

/// The preset colours of the interface.
namespace CustomColor {

inline constexpr UIColor Basic_Title{255, 255, 255};
inline constexpr UIColor Basic_SubTitle{220, 211, 211};
inline constexpr UIColor Basic_Content{181, 181, 182};
inline constexpr UIColor Basic_Disable{137, 137, 137};
inline constexpr UIColor ETC_Red{255, 0, 0};
inline constexpr UIColor ETC_Green{0, 255, 54};
inline constexpr UIColor ETC_Blue{28, 101, 181};
inline constexpr UIColor ETC_Purple{100, 64, 255};
inline constexpr UIColor ETC_Navy{0, 67, 181};
inline constexpr UIColor ETC_Gray{52, 62, 79};
inline constexpr UIColor ETC_White{255, 255, 255};
inline constexpr UIColor Select_Green{215, 255, 0};
inline constexpr UIColor Select_Sky{0, 222, 255};
inline constexpr UIColor Select_Blue{28, 101, 181};
inline constexpr UIColor Select_LightBlue{149, 210, 255};

// These follow the row of the same number in the colour table.
inline constinit UIColor Color_01{0, 0, 0};
inline constinit UIColor Color_02{20, 20, 20};
inline constinit UIColor Color_03{89, 87, 87};
inline constinit UIColor Color_04{181, 181, 182};
inline constinit UIColor Color_05{220, 221, 221};
inline constinit UIColor Color_06{239, 239, 239};
inline constinit UIColor Color_07{255, 255, 255};
inline constinit UIColor Color_08{34, 37, 42};
inline constinit UIColor Color_09{71, 76, 84};
inline constinit UIColor Color_10{47, 48, 52};
inline constinit UIColor Color_11{142, 151, 167};
inline constinit UIColor Color_12{184, 151, 84};
inline constinit UIColor Color_13{255, 228, 0};
inline constinit UIColor Color_14{150, 0, 0};
inline constinit UIColor Color_15{206, 0, 48};
inline constinit UIColor Color_16{0, 126, 41};
inline constinit UIColor Color_17{21, 180, 0};
inline constinit UIColor Color_18{30, 255, 0};
inline constinit UIColor Color_19{9, 45, 119};
inline constinit UIColor Color_20{0, 85, 190};
inline constinit UIColor Color_21{0, 186, 255};
inline constinit UIColor Color_22{0, 226, 255};
inline constinit UIColor Color_23{0, 21, 180};
inline constinit UIColor Color_24{0, 21, 180};
inline constinit UIColor Color_25{0, 21, 180};
inline constinit UIColor Color_26{0, 21, 180};
inline constinit UIColor Color_27{0, 21, 180};
inline constinit UIColor Color_28{222, 189, 133};
inline constinit UIColor Color_36{150, 0, 0};
inline constinit UIColor Color_37{225, 114, 28};
inline constinit UIColor Color_38{220, 223, 34};
inline constinit UIColor Color_39{34, 223, 67};
inline constinit UIColor Color_40{20, 140, 225};
inline constinit UIColor Color_101{230, 230, 230};
inline constinit UIColor Color_102{179, 179, 179};
inline constinit UIColor Color_103{100, 100, 100};
inline constinit UIColor Color_104{146, 191, 255};
inline constinit UIColor Color_105{14, 160, 238};
inline constinit UIColor Color_106{221, 188, 132};
inline constinit UIColor Color_107{255, 228, 0};
inline constinit UIColor Color_108{114, 193, 0};
inline constinit UIColor Color_109{249, 103, 103};
inline constinit UIColor Color_110{181, 181, 181};
inline constinit UIColor Color_111{220, 221, 221};
inline constinit UIColor Color_112{34, 37, 42};

/// Reloads the numbered colours, once the tables are read.
void Refresh();

}  // namespace CustomColor
