#pragma once

/// The sorts of pieces that cards are taken apart into.
GAME_ENUM(PieceGrade, int, Low, Middle, High, Highest, Max)

constexpr int kPieceGrades = ToInt(PieceGrade::Max);
/// A number of pieces of each grade.
using PieceCounts = std::array<int, kPieceGrades>;
