#pragma once

// Functions of the stadium tool for lists of colours, and for the two text formats in which they are saved.

#include "match/stadium/tables/StadiumOptionColorTBL.h"

using BlendColors = std::vector<BlendColor>;

/// Adds the current colour of each material that can be coloured and is not in the list yet.
void GetSearchColor(Object& stadium, BlendColors& colors);
/// Removes the colours of parts that the stadium does not have.
void CheckColorObject(Object& stadium, BlendColors& colors);
/// Removes the colours of materials that the match colours itself.
void CheckOldColor(BlendColors& colors);
/// The colour of that part's material, or of the same material at another quality; null if there is none.
const BlendColor* GetColorData2Name(const BlendColors& list, std::string_view name, std::string_view mtrlname);

/// The text of the table `StadiumOptionColorTBL`.
std::string ColorTableText(std::span<const StadiumColor> sets);
/// The text of a file with the colours of one stadium.
std::string ColorSetText(const BlendColors& colors);
/// Throws if the text is damaged.
BlendColors ReadColorSet(std::string_view text);
