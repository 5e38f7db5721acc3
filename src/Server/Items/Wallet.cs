/*
 * Keeps a plain balance for each item id that comes to it and reports them at login. The main
 * currencies have fields of their own in the reply, and all other balances go in its item list.
 */
using static Tovik.Tables.Enums;

namespace Tovik.Server;

/// <summary>Currencies and tokens, and whatever else no feature keeps yet, so that nothing won is lost.</summary>
public sealed class Wallet : IKeeper, IInLogin
{
    public Stock balances = [];

    public void Begin(Turn turn) => turn.Ledger.Grant(turn.Constants.initialResources);

    public int Held(Turn turn, int id) => balances.Held(id);

    public void Add(Turn turn, int id, int number) => balances.Change(id, number);

    public void Fill(Turn turn, LoginReply login)
    {
        // The list has to be filled first, since each call of Apart takes its currency out again.
        // It is a copy, so the balances themselves lose nothing.
        login.itemList = balances.List();
        login.gold = Apart(CurrencyType.Gold);
        login.diamonds = Apart(CurrencyType.Diamond);
        login.silverKeyCnt = Apart(CurrencyType.WhiteKey);
        login.goldKeyCnt = Apart(CurrencyType.YellowKey);
        login.skillCnt = Apart(CurrencyType.Talent);
        login.xBoxKeyCnt = Apart(CurrencyType.SBoxKey);
        login.petBoxKey = Apart(CurrencyType.PetBoxKey);

        int Apart(CurrencyType currency)
        {
            login.itemList.RemoveAll(item => item.id == (int)currency);
            return balances.Held((int)currency);
        }
    }
}
