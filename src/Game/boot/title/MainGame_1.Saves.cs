using System.Text.Json;

namespace EmberWilds;

// The copies of the save on the server
public partial class MainGame_1
{
    public Label downloadingTxt;

    public void getDataArrCallback(JsonElement res) => NotBuilt.Yet();
    public void downloadAllDataSucc(JsonElement res) => NotBuilt.Yet();
    public void downloadAllDataErr() => NotBuilt.Yet();
}
