/*
 * Turns a store's answers into calls of SDK_CallBack. InitCallback finds or makes the scene object
 * that carries this component, and each On method then handles one kind of answer. Login and
 * payment answers arrive as JSON, are read through ReadObject and are written anew under the names
 * that the platform's answers use.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace EmberWilds;

/// <summary>Takes a store's answers and passes them on in the form of the platform's own answers.</summary>
public sealed class UGSDKCallback : Component
{
    private const string ObjectName = "(u8sdk_callback)";
    private static readonly Lock _lock = new();
    private static UGSDKCallback? instance;

    public static UGSDKCallback InitCallback()
    {
        lock (_lock)
        {
            // An instance that no longer exists is replaced, by a component already on the named
            // object if there is one, otherwise by a new one.
            if (instance is { Exists: true })
                return instance;
            var scenes = World.Current.Scenes;
            var receiver = scenes.Find(ObjectName) ?? scenes.Make(ObjectName);
            return instance = receiver.Find<UGSDKCallback>() ?? receiver.Add(new UGSDKCallback());
        }
    }

    public void OnInitSuc() => SDK_CallBack.InitCallBack("true");

    public void OnLogout() => SDK_CallBack.LogoutCallBack("true");

    public void OnLoginSuc(string jsonData)
    {
        Log.Note("OnLoginSuc .. " + Secrets.Hide(jsonData));
        // The id and the name go out under two keys each. An unreadable answer is still passed on,
        // as an error.
        SDK_CallBack.LoginCallBack(
            (
                ReadLogin(jsonData) is { } login
                    ? new JsonObject
                    {
                        ["u8uid"] = login.userID,
                        ["u8name"] = login.username,
                        ["token"] = login.token,
                        ["sdkUserID"] = login.userID,
                        ["sdkUserName"] = login.username,
                        ["age"] = login.age,
                        ["newAccount"] = login.newAccount,
                        ["needRealName"] = login.needRealName,
                    }
                    : new JsonObject { ["error"] = "error" }
            ).ToJsonString()
        );
    }

    private static UGLoginResult? ReadLogin(string jsonData)
    {
        if (ReadObject(jsonData) is not { } data)
            return null;
        // Keeps a missing or null member as null, where Text alone would give ""; it then goes out
        // as a JSON null.
        string? Member(string name) => data.Has(name) ? data.Text(name) : null;
        return new()
        {
            userID = Member("userID"),
            username = Member("username"),
            token = Member("token"),
            newAccount = Member("newAccount"),
            age = Member("age"),
            needRealName = Member("needRealName"),
        };
    }

    public void OnPayResult(string data)
    {
        Log.Note("OnPayResult : " + Secrets.Hide(data));
        // An unreadable answer calls nothing, unlike in OnLoginSuc; a readable one without a
        // status is passed on as Noted.No.
        if (ReadObject(data) is { } result)
            SDK_CallBack.PayCallBack(
                new JsonObject { ["status"] = result.Text("status", Noted.No) }.ToJsonString()
            );
    }

    private static JsonElement? ReadObject(string text)
    {
        try
        {
            // Valid JSON that isn't an object, such as [1], gives null as well, because the
            // callers look up members by name.
            return JsonSerializer.Deserialize<JsonElement>(text) is { ValueKind: JsonValueKind.Object } data
                ? data
                : null;
        }
        catch (JsonException)
        {
            return null;
        } // an answer that isn't JSON counts as none
    }
}
