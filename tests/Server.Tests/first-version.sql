-- A database as the first version of the server left it, with what that version let through.
CREATE TABLE series(name TEXT PRIMARY KEY, last BIGINT NOT NULL);
CREATE TABLE zones(id TEXT PRIMARY KEY, opened BIGINT NOT NULL);
CREATE TABLE accounts(id BIGINT PRIMARY KEY, name TEXT NOT NULL UNIQUE, secret TEXT NOT NULL, registered BIGINT NOT NULL);
CREATE TABLE logins(token TEXT PRIMARY KEY, account BIGINT NOT NULL, player BIGINT NOT NULL, made BIGINT NOT NULL);
CREATE TABLE players(id BIGINT PRIMARY KEY, account BIGINT NOT NULL, zone TEXT NOT NULL, name TEXT NOT NULL, level BIGINT NOT NULL, registered BIGINT NOT NULL, seen BIGINT NOT NULL, downloads BIGINT NOT NULL, downloads_week BIGINT NOT NULL, heard BIGINT NOT NULL, UNIQUE(account, zone));
CREATE INDEX players_by_name ON players(zone, name);
CREATE INDEX players_by_level ON players(zone, level);
CREATE TABLE profile(player BIGINT NOT NULL, name TEXT NOT NULL, value TEXT NOT NULL, PRIMARY KEY(player, name));
CREATE TABLE saves(player BIGINT NOT NULL, by_hand BIGINT NOT NULL, level TEXT NOT NULL, name TEXT NOT NULL, made BIGINT NOT NULL, pack TEXT NOT NULL, PRIMARY KEY(player, by_hand));
CREATE TABLE scores(board TEXT NOT NULL, player BIGINT NOT NULL, zone TEXT NOT NULL, value BIGINT NOT NULL, value2 BIGINT NOT NULL, made BIGINT NOT NULL, PRIMARY KEY(board, player));
CREATE INDEX scores_by_value ON scores(board, value);
CREATE TABLE likes(target BIGINT NOT NULL, board TEXT NOT NULL, player BIGINT NOT NULL, day BIGINT NOT NULL, PRIMARY KEY(target, board, player, day));
CREATE TABLE friends(player BIGINT NOT NULL, friend BIGINT NOT NULL, PRIMARY KEY(player, friend));
CREATE TABLE friend_requests(player BIGINT NOT NULL, asked_by BIGINT NOT NULL, PRIMARY KEY(player, asked_by));
CREATE TABLE friend_gifts(player BIGINT NOT NULL, giver BIGINT NOT NULL, day BIGINT NOT NULL, told BIGINT NOT NULL, PRIMARY KEY(player, giver, day));
CREATE TABLE visits(id BIGINT PRIMARY KEY, target BIGINT NOT NULL, kind TEXT NOT NULL, player BIGINT NOT NULL, name TEXT NOT NULL);
CREATE INDEX visits_by_target ON visits(target);
CREATE TABLE notices(id BIGINT PRIMARY KEY, zone TEXT NOT NULL, player BIGINT NOT NULL, kind BIGINT NOT NULL, message TEXT NOT NULL, made BIGINT NOT NULL);
CREATE TABLE claimed_mails(player BIGINT NOT NULL, mail BIGINT NOT NULL, PRIMARY KEY(player, mail));
CREATE TABLE used_codes(player BIGINT NOT NULL, code TEXT NOT NULL, kind TEXT NOT NULL, PRIMARY KEY(player, kind));
CREATE TABLE orders(id TEXT PRIMARY KEY, player BIGINT NOT NULL, product TEXT NOT NULL, amount BIGINT NOT NULL, func TEXT NOT NULL, sub_func TEXT NOT NULL, state BIGINT NOT NULL, made BIGINT NOT NULL);
CREATE TABLE log_lines(id BIGINT PRIMARY KEY, player BIGINT NOT NULL, kind TEXT NOT NULL, text TEXT NOT NULL, made BIGINT NOT NULL);

INSERT INTO series VALUES('account', 1003), ('player', 1000003), ('visit', 1);
INSERT INTO zones VALUES('1', 1700000000);
INSERT INTO accounts VALUES(1001, 'brenmar_ann', '2bb80d537b1da3e38bd30361aa855686bde0eacd7162fef6a25fe97bf527a25b', 1700000000);
INSERT INTO players VALUES(1000001, 1001, '1', 'Ann', 31, 1700000000, 1700000000, 1, 0, 0),
    (1000002, 1002, '1', 'Twin', -9223372036854775807, 1700000000, 1700000000, 1, 0, 0),
    (1000003, 1003, '1', 'Twin', 30, 1700000000, 1700000000, 1, 0, 0);
INSERT INTO profile VALUES(1000001, 'base_info', 'Ann|2|31');
INSERT INTO saves VALUES(1000001, 0, '31', 'Ann', 1700000000, 'all she has');
INSERT INTO scores VALUES('deep_hole', 1000001, '1', 12, 0, 1), ('deep_hole', 1000003, '1', 30, 0, 2),
    ('ji_xian_time', 1000001, '1', 95, 0, 1), ('ji_xian_time', 1000003, '1', 99, 0, 2);
INSERT INTO likes VALUES(1000001, 'deep_hole', 1000002, 1), (1000001, 'deep_hole', 1000003, 1);
INSERT INTO friends VALUES(1000001, 1000003), (1000003, 1000001);
INSERT INTO visits VALUES(1, 1000001, 'visit', 1000003, 'Twin');
INSERT INTO orders VALUES('A1', 1000001, 'p', 6, '1', '0', 1, 1700000001);
INSERT INTO profile VALUES(1000003, 'playerStep', '-7');
INSERT INTO logins VALUES('32a874d0de517cc378e022663c4975c070f83d7ce247acbdba34eeb57f963516', 1001, 1000001, 1803800000);
INSERT INTO saves VALUES(1000001, 1, '30', 'Ann', 1700000000, 'by hand');
INSERT INTO friend_requests VALUES(1000001, 1000002);
INSERT INTO friend_gifts VALUES(1000001, 1000003, 19675, 0);
INSERT INTO notices VALUES(1, '1', 1000003, 3, '3|1000003|Twin|0|0|2', 1803870000);
INSERT INTO claimed_mails VALUES(1000001, 7);
INSERT INTO used_codes VALUES(1000001, 'OLD', 'start');
INSERT INTO log_lines VALUES(1, 1000001, 'gold', '1_-20_480_S', 1700000000);
INSERT INTO series VALUES('notice', 1), ('log line', 1);
