-- The first script of the game. It runs before the title, so what it replaces holds from the beginning.
-- Every public class is here under its simple name, with all its public members.

-- Gets {"version", "platform", "packageVersion"} as JSON.
function Init(start)
end

function Main()
    -- A rule changes without a new version of the game:
    --   replace('PlayerObj.getExp', function(self, number, ...) return self:getExp(number * 2, ...) end)
    -- Something that happens in every frame:
    --   XLuaManager.Instance.luaUpdate = function(seconds, realSeconds) end

    XLuaManager.Instance:OnLoginOk()    -- without this the game waits
end
