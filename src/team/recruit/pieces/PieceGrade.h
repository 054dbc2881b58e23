#pragma once

/// The grades of the pieces that the user gets for taking cards apart.
GAME_ENUM(PieceGrade, int, Low, Middle, High, Highest, Max)

constexpr int kPieceGrades = ToInt(PieceGrade::Max);
/// A number of pieces of each grade.
using PieceCounts = std::array<int, kPieceGrades>;
