#pragma once

// What the stadium tool does with lists of colours, and their two text forms.

#include "match/physics/tables/StadiumOptionColorTBL.h"

using BlendColors = std::vector<BlendColor>;

/// Appends, in its present colour, each material of the stadium that may be tinted and is not listed yet.
void GetSearchColor(Object& stadium, BlendColors& colors);
/// Drops the colours of parts that the stadium no longer has.
void CheckColorObject(Object& stadium, BlendColors& colors);
/// Drops those of the materials that a match dresses itself.
void CheckOldColor(BlendColors& colors);
/// The colour of that part's material, or of its variant at another quality; null without one.
const BlendColor* GetColorData2Name(const BlendColors& list, std::string_view name, std::string_view mtrlname);

/// The text of `StadiumOptionColorTBL`.
std::string ColorTableText(std::span<const StadiumColor> sets);
/// The text of a file with one set.
std::string ColorSetText(const BlendColors& colors);
/// Throws when the text is damaged.
BlendColors ReadColorSet(std::string_view text);
