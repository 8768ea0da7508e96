#include "tables/Tables.h"

#include "tables/BulletProperties.h"

void loadTables() { BulletProperties.all(); }
