#include "match/stadium/tables/StadiumMaterialTBL.h"

TABLE(StadiumMaterialTBL)

const StadiumMaterialData* StadiumMaterialTBL::GetData(std::string_view matName, std::string_view shaderName,
                                                       StadiumMaterialType type) {
  const StadiumMaterialData* data = FindRow([&](const StadiumMaterialData& row) {
    return matName.find(row.name) != matName.npos && row.shader == shaderName && row.type == type;
  });
  if (!data) Log::Warning("[TBL] {0} : Material({1} / {2}) is not exists!", Inst().ToString(), matName, shaderName);
  return data;
}

StadiumMaterialData StadiumMaterialTBL::ReadRow(const Row& row) {
  return {row.Text(0), row.Text(1), row.Enum<StadiumMaterialType>(2),
          row.Text(3), row.Int(4),  {row.Text(5), row.Text(6), row.Text(7), row.Text(8)}};
}
