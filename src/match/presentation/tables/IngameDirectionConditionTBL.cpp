#include "match/presentation/tables/IngameDirectionConditionTBL.h"

TABLE(IngameDirectionConditionTBL)

bool IngameDirectionConditionTBL::Load() {
  return ReadRows([this](const Row& row) {
    auto condition = [&](int cell) { return row.Enum<DirectionCondition>(cell); };
    IngameDirectionConditionData data{
        .type = row.Enum<IngameDirectionType>(0),
        .directionLink = row.Int(1),
        .camType = row.View(2).size() < 2 ? CameraType::Max : row.Enum<CameraType>(2),
        .camTarget = row.Enum<DirectionTarget>(3),
        .directionTime = row.Float(4),
        .motionPlayer = row.Enum<DirectionTarget>(5),
        .motion = row.Text(6),
        .motionMin = row.Int(7),
        .motionMax = row.Int(8),
        .situationID = row.Int(9),
        .condition = {condition(10), condition(12), condition(14)},
        .conditionValue = row.Ints<3>(11, 2),
        .nextDirection = row.View(16).size() < 2 ? IngameDirectionType::Max : row.Enum<IngameDirectionType>(16),
        .probability = row.Int(17)};
    dicData[data.type][data.directionLink].push_back(data);
  });
}
